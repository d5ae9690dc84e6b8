import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PanelSelectWide } from '@/components/panels';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { Gradient } from '@/design/Gradient';
import { Styles, styleVariables } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { H1 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { errorReports } from '@/platform/errorReports';
import { useLoadedGuides } from '@/programs/useLoadedGuides';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';

/** What the app can explain: the dashboard, and each program that has a video. */
export function ChooseTutorial({ navigation }: ScreenProps<'ChooseTutorial'>) {
  const { top } = useSafeAreaInsets();
  const { guides, failure, reload } = useLoadedGuides();
  useEffect(() => {
    errorReports.leaveBreadcrumb('Choose Tutorial Active', {});
  }, []);

  const panel = (title: string, open: () => void) => (
    <Touchable key={title} onPress={open}>
      <PanelSelectWide panelTitle={title} />
    </Touchable>
  );
  const white = PrimaryColour.White;
  return (
    <Screen
      navigation={navigation}
      testID="chooseTutorialScreen"
      signs="light-content"
      bar={
        <NavBar
          navigation={navigation}
          canGoBack
          themeLight
          transparent
          hideProfile
          backNavColor={white}
        />
      }
      underBar
    >
      <Gradient
        direction="vertical"
        style={[styles.hero, { paddingTop: top + styleVariables.baseNavHeight }]}
      >
        <H1 text="Choose Tutorial" color={white} />
      </Gradient>
      <ScrollView style={Styles.flex} contentContainerStyle={styles.list}>
        {panel('Dashboard', () => navigation.push('Tutorial', { fromProfile: true }))}
        {guides.length === 0 && (
          <View style={styles.loading}>
            <LoadingErrorPanel loading={!failure} errorMsg={Errors.GENERIC} onReload={reload} />
          </View>
        )}
        {guides
          .filter((guide) => guide.video_tutorial)
          .map((guide) =>
            panel(`${guide.name} Guide`, () =>
              navigation.push(NavigationScreens.GUIDE_VIDEO_TUTORIAL, { guide }),
            ),
          )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  hero: { padding: SPACING.M, borderBottomLeftRadius: 24, borderBottomRightRadius: 24 },
  list: { padding: SPACING.M },
  loading: { height: 120 },
});
