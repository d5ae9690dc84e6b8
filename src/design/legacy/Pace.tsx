import { AppStrings } from '@/constants/texts';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { Touchable } from '../Touchable';

/** How hard a run should feel. */
export const Pace = ({ pace, onPress }: { pace: number | string; onPress?: () => void }) => (
  <Touchable onPress={onPress} disabled={!onPress} role={onPress ? 'button' : undefined}>
    <AppText
      text={`${AppStrings.workouts.PACE} ${pace}`}
      textAlign="center"
      color={PrimaryColour.FireOrange}
      weight={WEIGHT.SemiBold}
      underline
    />
  </Touchable>
);
