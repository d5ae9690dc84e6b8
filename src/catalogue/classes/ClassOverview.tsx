/*
 * Frames the page of a single class: the picture with its favourite and planner actions, the
 * content of the caller, and a foot with the start button. State and actions come from
 * `ShownClass`, which the caller spreads in, so nothing is fetched here. Until `loaded` is there,
 * the unloaded screen takes the place of the whole page.
 */
import type { ReactElement, ReactNode } from 'react';
import type { Animated, StatusBarStyle } from 'react-native';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { Errors, WorkoutsText } from '@/constants/texts';
import { PageFoot } from '@/content/pages/PageFoot';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { Styles } from '@/design/styles';
import { ProgramDisclaimer } from '@/programs/disclaimer/ProgramDisclaimer';
import { navigateOnAddToPlannerHelper } from '@/shell/navigation/openers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import type { LiveWorkout } from '@/workout/types';
import type { ShownClass } from './useClass';

type ClassOverviewProps = ShownClass & {
  navigation: Navigation;
  workoutCompleted?: boolean;
  /** Classes of the library are planned as such. */
  isLiveWorkout?: boolean;
  /**
   * Gets the loaded class, never an absent one, and the scroll position of the list around it.
   */
  renderContent: (workout: LiveWorkout, scrollY: Animated.Value) => ReactElement;
  startTestID: string;
  /** Stands before the start. */
  otherButton?: ReactNode;
  /** Of the status bar. */
  signs?: StatusBarStyle;
};

/** A class on video under its picture. */
export function ClassOverview({
  navigation,
  loaded,
  workout,
  failure,
  reload,
  favourite,
  disclaimer,
  start,
  workoutCompleted,
  isLiveWorkout,
  renderContent,
  startTestID,
  otherButton,
  signs,
}: ClassOverviewProps) {
  // Covers both waiting and failure; `failure` and `reload` go along so that the screen can tell
  // them apart. Below this point `loaded` can be relied on.
  if (!loaded) {
    return (
      <UnloadedScreen {...{ navigation, failure, reload }} errorMsg={Errors.LOAD_WORKOUT_FAILED} />
    );
  }
  // The list has no rows: all content is its header, which is how it scrolls with the picture. The
  // planner gets `workout`, whereas picture and content use `loaded`. Start stays disabled while
  // the disclaimer is loading.
  return (
    <Screen
      navigation={navigation}
      bar={null}
      underBar
      signs={signs}
      testID="classOverviewScreen"
      over={disclaimer.shown && <ProgramDisclaimer {...disclaimer.shown} />}
    >
      <ParallaxOverviewList
        workout={loaded}
        workoutColour={loaded.workout_colour}
        workoutCompleted={workoutCompleted}
        displayFavouriteIcon
        {...favourite}
        onAddToPlanner={navigateOnAddToPlannerHelper(
          navigation,
          workout,
          isLiveWorkout ? { isLiveWorkout } : undefined,
        )}
        goBack={navigation.goBack}
        listData={[]}
        keyExtractor={String}
        renderFlatlistItem={() => null}
        renderListHeaderComponent={(scrollY) => renderContent(loaded, scrollY)}
      />
      <PageFoot>
        {otherButton}
        <Button
          testID={startTestID}
          label={WorkoutsText.START_WORKOUT}
          size={BUTTON_SIZE.Large}
          disabled={disclaimer.isLoading}
          onPress={start}
          style={Styles.flex}
        />
      </PageFoot>
    </Screen>
  );
}
