import { BUTTON_SIZE, ButtonHollow } from '@/design/buttons';
import { FONT_SIZE } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

type RoundEdgeSelectTextProps = {
  text: string | number;
  isSelected?: boolean;
  onPress?: () => void;
  size?: BUTTON_SIZE;
  testID?: string;
};

/** A choice of a few words, such as a difficulty. */
export const RoundEdgeSelectText = ({
  text,
  isSelected,
  size = BUTTON_SIZE.Medium,
  ...press
}: RoundEdgeSelectTextProps) => (
  <ButtonHollow
    {...press}
    label={String(text)}
    selected={isSelected}
    size={size}
    fontSize={FONT_SIZE.S}
    outlineColor={isSelected ? PrimaryColour.Midnight : PrimaryColour.ActiveBlue}
    textColor={isSelected ? PrimaryColour.White : PrimaryColour.Midnight}
    style={{ marginRight: 5, marginBottom: 5 }}
  />
);
