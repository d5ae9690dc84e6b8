import { StyleSheet } from 'react-native';
import { ExerciseListText, WeightTrackerText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';

type CardIconProps = { show: boolean; onPress: () => void; testID?: string };

/** Opens what is logged of an exercise. In a saved workout that needs no connection. */
export const CardWeightTrackerIcon = ({
  isUsingSavedWorkouts,
  ...props
}: CardIconProps & { isUsingSavedWorkouts: boolean }) => (
  <CardIcon
    {...props}
    icon={ICON_TYPE.Workout}
    label={WeightTrackerText.WEIGHT_TRACKER}
    worksOffline={isUsingSavedWorkouts}
  />
);

export const CardSwapExerciseIcon = (props: CardIconProps) => (
  <CardIcon {...props} icon={ICON_TYPE.Switch} label={ExerciseListText.SWAP} worksOffline={false} />
);

function CardIcon({
  show,
  icon,
  label,
  worksOffline,
  onPress,
  testID,
}: CardIconProps & { icon: ICON_TYPE; label: string; worksOffline: boolean }) {
  const { isConnected, onUsingDisabledFeatureOffline } = useNetworkConnectivity();
  const isEnabled = worksOffline || isConnected;
  if (!show) return null;
  return (
    <Touchable
      testID={testID}
      aria-label={label}
      hitSlop={8}
      onPress={isEnabled ? onPress : onUsingDisabledFeatureOffline}
      style={[styles.icon, !isEnabled && styles.dimmed]}
    >
      <SvgIcons type={icon} size={ICON_SIZE.R} fill={PrimaryColour.ActiveBlue} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  icon: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.IceBlue,
  },
  dimmed: { opacity: 0.5 },
});
