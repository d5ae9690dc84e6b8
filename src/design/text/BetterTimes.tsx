import { AppText, type AppTextProps } from './AppText';
import { FONT_SIZE } from './textNames';
import { FACE } from './typeScale';

// Its last letter leans out of the text, where Android would cut it off.
const accent = { fontFamily: FACE.Accent, paddingRight: 4 };

/** The serif accent face, for a short line that overlaps the title above it. */
export const BetterTimes = ({ fontSize = FONT_SIZE.Mh3, style, ...props }: AppTextProps) => (
  <AppText {...props} fontSize={fontSize} style={[accent, style]} />
);
