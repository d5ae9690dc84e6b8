import { ExerciseListText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

type InfoButtonProps = { name: string; onPress: () => void };

/** Beside a heading that can be explained. */
export const InfoButton = ({ name, onPress }: InfoButtonProps) => (
  <Touchable aria-label={ExerciseListText.about(name)} hitSlop={5} onPress={onPress}>
    <SvgIcons type={ICON_TYPE.Info} size={ICON_SIZE.S} fill={PrimaryColour.ActiveBlue} />
  </Touchable>
);
