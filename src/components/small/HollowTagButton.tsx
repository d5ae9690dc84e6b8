import { BUTTON_SIZE, ButtonHollow, type ButtonHollowProps } from '@/design/buttons';
import { FONT_SIZE } from '@/design/text';
import { useTheme } from '@/design/theme';

type HollowTagButtonProps = Pick<ButtonHollowProps, 'selected' | 'style' | 'testID'> & {
  tagText?: string;
  onPress?: (tagText: string) => void;
  tagSize?: BUTTON_SIZE;
};

/** An outlined tag of a search or a filter. */
export function HollowTagButton({
  tagText,
  onPress,
  selected,
  tagSize = BUTTON_SIZE.Small,
  style,
  ...props
}: HollowTagButtonProps) {
  const { ActiveBlue, Midnight, White } = useTheme().COLOUR.Primary;
  return (
    <ButtonHollow
      {...props}
      label={tagText}
      selected={selected}
      size={tagSize}
      fontSize={FONT_SIZE.Xs}
      outlineColor={selected ? Midnight : ActiveBlue}
      textColor={selected ? White : Midnight}
      onPress={() => tagText && onPress?.(tagText)}
      style={[{ marginRight: 5 }, style]}
    />
  );
}
