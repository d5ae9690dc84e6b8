import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { BottomFadeOverlay } from '@/components/small/BottomFadeOverlay';
import { Constants } from '@/constants/appConstants';
import { AppStrings, ButtonText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { DashboardTabs } from './activity/DashboardTabs';
import { DashboardChallenges } from './challenges/DashboardChallenges';
import { DashboardCards } from './DashboardCards';
import { DashboardCta } from './DashboardCta';
import { Greeting } from './Greeting';
import { WeeklyPlanner } from './panel/WeeklyPlanner';
import { TodaysWorkouts } from './today/TodaysWorkouts';
import { useDashboardStart, useProgramEnd } from './useDashboardStart';
import { useResumePrompt } from './useResumePrompt';

const { RESUME_WORKOUT, RESUME_WORKOUT_DESCRIPTION } = AppStrings.workouts;

/** The home screen: her week, what stands for today, and what she has done. */
export function Dashboard({ navigation }: ScreenProps<'Dashboard'>) {
  const [isScrolled, setScrolled] = useState(false);
  const resumePrompt = useResumePrompt(navigation);
  useDashboardStart(navigation);
  useProgramEnd(navigation);

  return (
    <Screen
      navigation={navigation}
      testID="dashboardScreen"
      bar={
        <NavBar
          navigation={navigation}
          navTitle={Constants.appTitle}
          appLogoHeader
          displayWaterTracker
          showProfileImage
          bottomShadow={isScrolled}
        />
      }
      scroll={{
        showsVerticalScrollIndicator: false,
        scrollEventThrottle: 32,
        onScroll: ({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0),
      }}
      over={
        <>
          <BottomFadeOverlay />
          <ActionConfirmModal
            isVisible={resumePrompt.isVisible}
            theme="Resume Workout In Progress"
            title={RESUME_WORKOUT}
            description={RESUME_WORKOUT_DESCRIPTION}
            declineText={ButtonText.NO}
            confirmText={ButtonText.YES}
            onDecline={resumePrompt.decline}
            onConfirm={resumePrompt.resume}
            // "No" ends the workout for good, so it has to be pressed.
            onBack={() => {}}
          />
        </>
      }
    >
      <View testID="dashboardTop" style={styles.sections}>
        <DashboardCta navigation={navigation} />
        <Greeting />
        <WeeklyPlanner navigation={navigation} />
        <DashboardCards navigation={navigation} place="top" />
        <DashboardChallenges navigation={navigation} />
        <TodaysWorkouts navigation={navigation} />
        <DashboardCards navigation={navigation} place="forYou" />
        <DashboardTabs navigation={navigation} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Some sections reach from edge to edge, so each has its own margins.
  sections: { gap: SPACING.M, paddingTop: SPACING.S, paddingBottom: SPACING.L },
});
