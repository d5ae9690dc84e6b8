import { AppText, type AppTextProps } from './AppText';
import { FONT_SIZE } from './textNames';
import { FACE, TYPE_SCALE } from './typeScale';

/** The wide display face, for large titles in capitals. */
export function ZaravovadiText({ fontSize = FONT_SIZE.H2, style, ...props }: AppTextProps) {
  const lineHeight = TYPE_SCALE[fontSize].fontSize;
  return (
    <AppText
      {...props}
      fontSize={fontSize}
      style={[{ fontFamily: FACE.Display, lineHeight }, style]}
    />
  );
}
