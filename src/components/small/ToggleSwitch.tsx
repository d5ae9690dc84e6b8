import { Platform, Switch } from 'react-native';
import { GraysColour, PrimaryColour } from '@/design/theme';

type ToggleSwitchProps = {
  'aria-label': string;
  value?: boolean;
  onValueChange?: (isOn: boolean) => void;
};

// A browser's switch is smaller, and takes the colour of its knob while it is on by another name.
const inBrowser = { activeThumbColor: PrimaryColour.White, style: { height: 24 } };

/** The phone's own switch in the colours of the app. */
export const ToggleSwitch = (props: ToggleSwitchProps) => (
  <Switch
    {...props}
    thumbColor={PrimaryColour.White}
    trackColor={{ true: PrimaryColour.ActiveBlue, false: GraysColour.OriginalGray }}
    {...(Platform.OS === 'web' && inBrowser)}
  />
);
