import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import creatingProgram from '@/assets/animations/creatingProgram.json';
import { ProgressBar } from '@/components/small/ProgressBar';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { AppStrings } from '@/constants/texts';
import { pallette } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { errorReports } from '@/platform/errorReports';
import { LoopingVideo } from '@/platform/LoopingVideo';
import { VectorAnimation } from '@/platform/VectorAnimation';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { greetingOf } from './greetings';

/** In milliseconds from the moment at which the screen is there. */
const START = 1200;
const DURATION = 2500;

/** A short moment with her trainer, before a new member sees her first week. */
export function CreatingProgram({ navigation, route }: ScreenProps<'CreatingProgram'>) {
  const [isDrawing, setDrawing] = useState(false);
  const leave = useEffectEvent(() => navigation.navigate(NavigationScreens.DASHBOARD));
  useEffect(() => {
    errorReports.leaveBreadcrumb('Creating Program Screen Active', {});
    const start = setTimeout(() => {
      setDrawing(true);
      // From here on her week is next, also when she has gone back.
      setTimeout(() => leave(), DURATION);
    }, START);
    return () => clearTimeout(start);
  }, []);

  return (
    <Screen
      navigation={navigation}
      testID="creatingProgramScreen"
      bar={null}
      underBar
      signs="light-content"
      background={pallette.brandGreen}
      style={styles.page}
    >
      <LoopingVideo
        uri={greetingOf(route.params?.guide?.trainer?.first_name)}
        fit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.dusk} />
      <VectorAnimation source={creatingProgram} playing={isDrawing} style={styles.progress} />
      <AppText
        text={AppStrings.guides.CREATING_PROGRAM}
        color={PrimaryColour.White}
        fontSize={FONT_SIZE.L}
        weight={WEIGHT.SemiBold}
        textAlign="center"
      />
      <ProgressBar progress={1} style={styles.bar} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: SPACING.S },
  // The trainer steps back behind what is said.
  dusk: { ...StyleSheet.absoluteFill, backgroundColor: PrimaryColour.Midnight, opacity: 0.6 },
  progress: { width: DeviceWidth / 2, height: DeviceWidth / 2 },
  bar: { position: 'absolute', bottom: 0 },
});
