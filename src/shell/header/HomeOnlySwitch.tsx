import { StyleSheet, Switch, View } from 'react-native';
import { AppStrings } from '@/constants/texts';
import { styleVariables } from '@/design/styles';
import { AppText } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';
import { isIos } from '@/platform/os';
import { Analytics } from '@/services/analytics/Analytics';
import { useNavColorTheme } from './useNavColorTheme';

type HomeOnlySwitchProps = {
  value?: boolean;
  onChange: (isOn: boolean) => void;
  workoutGroupName?: string;
};

/** Leaves only the workouts in a list that can be done at home. */
export function HomeOnlySwitch({ value, onChange, workoutGroupName }: HomeOnlySwitchProps) {
  const color = getColorForType(useNavColorTheme());

  const change = (isOn: boolean) => {
    onChange(isOn);
    Analytics.track(`Home Workout Toggle Switched ${isOn ? 'On' : 'Off'}`, {
      'Workout Group Name': workoutGroupName,
    });
  };

  return (
    <View style={styles.column}>
      <AppText
        text={AppStrings.guides.HOME_ONLY_SWITCH}
        weight="Bold"
        color={color}
        textAlign="center"
        style={styles.label}
      />
      <Switch
        aria-label={AppStrings.guides.HOME_ONLY_SWITCH}
        value={value}
        onValueChange={change}
        thumbColor={PrimaryColour.White}
        {...browserThumb}
        trackColor={{ true: color }}
        style={isIos && styles.smaller}
      />
    </View>
  );
}

// Browsers have a colour of their own for the thumb of a switch that is on.
const browserThumb = { activeThumbColor: PrimaryColour.White };

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  label: { fontSize: styleVariables.fontSizeMedium },
  smaller: { transform: [{ scale: 0.8 }] },
});
