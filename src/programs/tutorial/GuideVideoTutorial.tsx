import { useEffect, useEffectEvent } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { CloseVideoButton } from '@/components/small/CloseVideoButton';
import { GuideConstants } from '@/constants/guideConstants';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { findGuidePhases } from '../api/guides';
import { guideTutorialVideoWatched } from '../api/tutorialVideos';
import { guideHasNoDifficulty } from '../rules/programPhases';
import type { Guide } from '../types';
import { useOpenedGuide } from '../useOpenedGuide';

export type GuideVideoTutorialParams = {
  /** Its `video_tutorial` is shown. For any other video that is all that the record holds. */
  guide: Partial<Guide>;
  controls?: boolean;
  /** The video is no program's tutorial: nobody keeps in mind that she has watched it. */
  isNotTutorial?: boolean;
  /** Leads on to the program. */
  navigateToGuide?: boolean;
};

/** Plays a video over the whole screen: a program's tutorial, or what another screen has to show. */
export function GuideVideoTutorial({ navigation, route }: ScreenProps<'GuideVideoTutorial'>) {
  const { guide: given, controls, isNotTutorial, navigateToGuide } = route.params;
  const isOnTop = useScreenFocus();
  const opened = useOpenedGuide(given.video_tutorial ? undefined : given);
  const guide = opened.guide ?? given;
  useReportWatched(guide.video_tutorial && !isNotTutorial ? guide.id : undefined);
  const openGuide = useOpenGuide(navigation);

  if (!guide.video_tutorial) {
    const hasNone = opened.guide !== undefined;
    return (
      <UnloadedScreen
        navigation={navigation}
        failure={opened.failure || hasNone}
        reload={hasNone ? undefined : opened.reload}
      />
    );
  }

  const leave = () => (navigateToGuide ? openGuide(guide) : navigation.pop());
  return (
    <View testID="guideVideoTutorialScreen" style={styles.screen}>
      {isOnTop && <StatusBar hidden />}
      <VideoPlayer
        uri={guide.video_tutorial}
        controls={controls}
        paused={!isOnTop}
        onEnd={leave}
        onError={() => alert(Errors.ERROR, Errors.GENERIC)}
        style={styles.video}
      />
      <CloseVideoButton onPress={leave} />
    </View>
  );
}

/** Lets the server know, once, that she has watched a program's tutorial. */
function useReportWatched(id?: number) {
  const dispatch = useAppDispatch();
  const isWatched = useAppSelector(({ guides }) => guides.guideTutorialVideosWatched[id ?? 0]);
  const report = useEffectEvent((watched: number) => {
    // After a failure the next visit tries again.
    if (!isWatched) dispatch(guideTutorialVideoWatched(watched)).catch(() => {});
  });
  useEffect(() => {
    if (id !== undefined) report(id);
  }, [id]);
}

/** Opens a program where its levels are chosen, if it has any. */
function useOpenGuide(navigation: Navigation) {
  const dispatch = useAppDispatch();
  return async ({ id, ...rest }: Partial<Guide>) => {
    if (id === undefined) return navigation.pop();
    const guide = { ...rest, id };
    const phases = await dispatch(findGuidePhases(id));
    if (!navigation.isFocused()) return;
    if (phases.length > 0 && !guideHasNoDifficulty(phases)) {
      navigation.navigate('WorkoutChooseGuides', { guide, phases });
      return;
    }
    const frequency = GuideConstants.frequency.FOUR_TIMES_PER_WEEK;
    navigation.replace(NavigationScreens.GUIDE_OVERVIEW, { guide, phases, frequency });
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  video: { flex: 1 },
});
