/*
 * Shows today's water as a glass, a target and a share drunk, with three quick amounts and a
 * button for an amount of her own. The amounts and the day come from `useWaterTracker`: a press
 * calls `addWater` in litres, the hook gives a new `today`, and the glass and the texts follow
 * from it. The sheet for her own amount lies over the page and is opened through a ref. Units
 * matter for the texts and the sheet; what is passed to the hook is in litres for everybody.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { MeasurementSystem } from '@/constants/enums';
import { WaterText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { AppText, BetterTimes, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { formatDecimalNumber } from '@/helpers/numbers';
import { Analytics } from '@/services/analytics/Analytics';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { getTextForWaterCapacity } from '../rules/amountTexts';
import { shareDrunk } from '../rules/waterDay';
import { useWaterTracker } from './useWaterTracker';
import { WaterGlass } from './WaterGlass';
import { WaterQuickAddPanel } from './WaterQuickAddPanel';
import { WaterTrackerCustom } from './WaterTrackerCustom';

const { flOzText, mlToFlOz } = Constants;

/**
 * Kept in millilitres for the text on the panel, and divided by 1000 for the hook: 250 adds 0.25
 * litres. The millilitres are also the React key, so no two steps may be alike.
 */
const STEPS = [
  { millilitres: 250, dropSize: 24 },
  { millilitres: 500, dropSize: 32 },
  { millilitres: 1000, dropSize: 40 },
];

/** How much she has drunk today, and how much she should. */
export function WaterTrackerScreen({ navigation }: ScreenProps<'WaterTracker'>) {
  const isImperial = useProfileData().default_metric_unit === MeasurementSystem.IMPERIAL;
  // While `today` is missing, the hook ignores additions and removals. The panels and the button
  // that opens the sheet therefore appear only together with `today`.
  const { today, addWater, removeWater } = useWaterTracker();
  // Filled by the sheet with its `show`, the one thing that this screen needs of it.
  const custom = useRef<{ show: () => void }>(null);
  // The empty list makes this one event for each time the screen mounts, not one for each change
  // of the water.
  useEffect(() => Analytics.track('Water Tracker Active', {}, false, true, false), []);

  // The target comes in litres, as a string. Metric members see it as it stands, so "2.5" becomes
  // "2.5L"; for imperial ones it goes through millilitres, here 2500, to fluid ounces and is then
  // formatted.
  const target = (litres: number | string) =>
    isImperial
      ? `${formatDecimalNumber(Number(litres) * 1000 * mlToFlOz)}${flOzText}`
      : `${litres}L`;

  return (
    <Screen
      navigation={navigation}
      title={WaterText.TITLE}
      scroll
      style={styles.page}
      over={
        <WaterTrackerCustom
          ref={custom}
          isImperial={isImperial}
          onAdd={addWater}
          onRemove={removeWater}
        />
      }
    >
      <ZaravovadiText
        text={WaterText.TITLE}
        accessibilityRole="header"
        uppercase
        textAlign="center"
      />
      <AppText text={WaterText.WHY} textAlign="center" color={GraysColour.OriginalGray} />
      {today && (
        <>
          <WaterGlass today={today} />
          <ZaravovadiText
            text={WaterText.target(target(today.targetL))}
            uppercase
            fontSize={FONT_SIZE.H3}
            textAlign="center"
          />
          <BetterTimes
            text={WaterText.drank(shareDrunk(today))}
            fontSize={FONT_SIZE.H2}
            color={PrimaryColour.FireOrange}
            textAlign="center"
            style={styles.drank}
          />
          <View style={styles.steps}>
            {STEPS.map(({ millilitres, dropSize }) => (
              <WaterQuickAddPanel
                key={millilitres}
                dropSize={dropSize}
                panelText={getTextForWaterCapacity(isImperial, millilitres)}
                onPress={() => addWater(millilitres / 1000)}
                style={styles.step}
              />
            ))}
          </View>
          <Button
            label={WaterText.CUSTOM}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            onPress={() => custom.current?.show()}
          />
        </>
      )}
    </Screen>
  );
}

/**
 * The negative margin of `drank` takes back the page's gap, so that the share stands right under
 * the target. With `flex: 1` the three steps divide their row equally.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: SPACING.S, paddingTop: SPACING.Xs, gap: SPACING.Xxs },
  drank: { marginTop: -SPACING.Xxs },
  steps: { flexDirection: 'row', gap: SPACING.Xxs, paddingVertical: SPACING.Xs },
  step: { flex: 1 },
});
