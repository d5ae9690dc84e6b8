import { AppText, type AppTextProps, LETTER_SPACING, WEIGHT } from '@/design/text';
import { useFittedText } from '@/platform/useFittedText';

/** What all buttons of the kit write. In a narrow button the letters become smaller. */
export function ButtonLabel({ letterSpacing = LETTER_SPACING.Low, style, ...props }: AppTextProps) {
  const { style: fittedStyle, ...fitted } = useFittedText();
  return (
    <AppText
      weight={WEIGHT.SemiBold}
      letterSpacing={letterSpacing}
      textAlign="center"
      numberOfLines={1}
      uppercase
      {...props}
      {...fitted}
      style={[style, fittedStyle]}
    />
  );
}
