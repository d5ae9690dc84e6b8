import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppState } from '@/components/hooks/useAppState';
import { ToggleSwitch } from '@/components/small/ToggleSwitch';
import { AppStrings, ButtonText } from '@/constants/texts';
import { AppText, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { HealthKitService } from '@/services/health/HealthKitService';

const { TITLE_SHARE_ACTIVE_MINUTES, CONFIRM_DISABLE_SAVE_WORKOUT_APPLE } =
  AppStrings.profileSettings;

type HealthPermissionPanelProps = {
  setting: {
    title: string;
    subtitle: string;
    /** Names of data types, or nothing. */
    read: string | readonly string[];
    write: string | readonly string[];
    style?: StyleProp<ViewStyle>;
  };
  /** Opens the Health app, which alone can take a permission back. */
  redirectAppleHealthApp: () => void;
};

/** Whether the app may use some of her health data, and the way to allow it. */
export function HealthPermissionPanel({
  setting: { title, subtitle, read, write, style },
  redirectAppleHealthApp,
}: HealthPermissionPanelProps) {
  const [isAllowed, setAllowed] = useState(false);
  const check = async () => {
    const permit = await HealthKitService.checkRequiredPermit(read, write);
    setAllowed(permit.w);
    return permit;
  };

  // She may come back from the Health app.
  const appState = useAppState();
  const comeBack = useEffectEvent(check);
  useEffect(() => {
    if (appState === 'active') comeBack();
  }, [appState]);

  const allow = async () => {
    const { w, hasNewWrite } = await check();
    if (w) return;
    // An iPhone asks only once.
    if (!hasNewWrite) return redirectAppleHealthApp();
    await HealthKitService.init().then(check, () => {});
  };
  const explain = () =>
    alert(TITLE_SHARE_ACTIVE_MINUTES, CONFIRM_DISABLE_SAVE_WORKOUT_APPLE, [
      { text: ButtonText.CANCEL, style: 'cancel' },
      { text: 'Ok', onPress: redirectAppleHealthApp },
    ]);

  const onlyReads = write.length === 0 && read.length > 0;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.text}>
        <H3 text={title} weight={WEIGHT.SemiBold} />
        <AppText
          text={subtitle}
          fontSize={FONT_SIZE.S}
          color={isAllowed ? PrimaryColour.Midnight : GraysColour.OriginalGray}
        />
      </View>
      {!onlyReads && (
        <ToggleSwitch
          aria-label={title}
          value={isAllowed}
          onValueChange={(isOn) => (isOn ? allow() : explain())}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.S },
  text: { flex: 1, gap: SPACING.Xxxxs },
});
