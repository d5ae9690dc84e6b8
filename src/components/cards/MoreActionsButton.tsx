import { MoreActionsIcon } from '@/components/icons';
import { CardText } from '@/constants/texts/cardText';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

export type MoreActionsButtonProps = {
  onPress?: () => void;
  /** Of the disc. */
  color: string;
  /** Of the dots. */
  dots?: string;
  testID?: string;
};

export const MoreActionsButton = ({
  onPress,
  color,
  dots = PrimaryColour.White,
  testID,
}: MoreActionsButtonProps) => (
  <Touchable
    testID={testID}
    aria-label={CardText.MORE_ACTIONS}
    hitSlop={10}
    onPress={() => onPress?.()}
  >
    <MoreActionsIcon fill={dots} circleFill={color} />
  </Touchable>
);
