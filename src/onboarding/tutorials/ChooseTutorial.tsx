import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { PanelSelectWide } from '@/components/panels';
import { NavigationScreens } from '@/constants/routes';
import { Gradient } from '@/design/Gradient';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Styles, styleVariables } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { H1 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { errorReports } from '@/platform/errorReports';
import { getGuides } from '@/programs/api/guides';
import { useGuides } from '@/programs/state/useGuides';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';

/** What the app can explain: the dashboard, and each program that has a video. */
export function ChooseTutorial({ navigation }: ScreenProps<'ChooseTutorial'>) {
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const guides = useGuides();
  useEffect(() => {
    errorReports.leaveBreadcrumb('Choose Tutorial Active', {});
  }, []);
  // Whoever comes back to an empty list gets another try.
  useOnDidFocus(navigation, 'light-content', () => {
    if (guides.length === 0) dispatch(getGuides());
  });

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
        {guides.length === 0 && <LoadingSpinner style={styles.loading} />}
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
  loading: { flex: 0, height: 120 },
});
