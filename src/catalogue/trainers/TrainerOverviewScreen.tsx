/*
 * Shows a trainer under a large picture with two tabs, her workouts and her programs, and with her
 * biography and a search within reach. What is known of her is merged from the route and the
 * loaded trainers, and the page waits until that gives a first name. The workouts are fetched page
 * by page for her id, while the programs are filtered from the list of all programs. A workout
 * opens the same way from its tab and from the search.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { ListFoot } from '@/components/lists/ListFoot';
import { usePagedList } from '@/components/lists/usePagedList';
import { useFoldingHeader } from '@/components/overview/useFoldingHeader';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { PictureShade } from '@/components/small/PictureShade';
import { WorkoutListItemSubtextFormat } from '@/constants/enums';
import { Errors, ExploreWorkoutsText, GuideText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { covered } from '@/design/covered';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { pallette, Styles } from '@/design/styles';
import { BetterTimes, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { getTrainerFullName } from '@/helpers/trainers';
import { getTrainerWorkouts } from '@/programs/api/trainers';
import { useUserGuide } from '@/programs/state/useUserGuide';
import type { Guide, Trainer } from '@/programs/types';
import { useLoadedGuides } from '@/programs/useLoadedGuides';
import { useLoadedTrainers } from '@/programs/useLoadedTrainers';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { HeaderButton } from '@/shell/header/HeaderButton';
import { NavBar } from '@/shell/header/NavBar';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import type { Workout } from '@/workout/types';
import { useOpenWorkout } from '@/workout/useOpenWorkout';
import { WorkoutListItem } from '../groups/WorkoutListItem';
import { TabbedList } from '../tabbed-page/TabbedList';
import { TabbedPage } from '../tabbed-page/TabbedPage';
import { BioModal } from './BioModal';
import { GuideListItem } from './GuideListItem';
import { TrainerSearch } from './TrainerSearch';

export type TrainerOverviewParams = {
  /** A link knows only her id. */
  trainer: Pick<Trainer, 'id'> & Partial<Trainer>;
  /** Her whole name. */
  title?: string;
  explore?: boolean;
};

/**
 * The key chooses the scene: `workouts` draws the workouts, any other key the programs. The place
 * in this array is the index that a change of tab reports, and the title at that place goes to
 * analytics.
 */
const TABS = [
  { key: 'workouts', title: WorkoutsText.WORKOUTS },
  { key: 'guides', title: GuideText.PROGRAMS },
];

/** A trainer: her workouts and programs, and what she tells about herself. */
export function TrainerOverviewScreen({ navigation, route }: ScreenProps<'TrainerOverviewScreen'>) {
  const { trainer: given } = route.params;
  const { trainers, failure, reload } = useLoadedTrainers();
  // What the route gives wins over what was loaded. A link with `{ id: 3 }` gets her name and
  // pictures from the loaded trainers, while a full trainer from another screen can be drawn
  // before they arrive. If no loaded trainer has the id, spreading undefined adds nothing.
  const trainer = { ...trainers.find(({ id }) => id === given.id), ...given };
  // The title of the route comes first, so the bar need not wait for a name to be put together.
  // The bio and the search use it too.
  const title = route.params.title ?? getTrainerFullName(trainer);
  const header = useFoldingHeader();
  // The tabs stay mounted under an open search and are only covered, so the chosen tab is still
  // there when it closes.
  const [isSearching, setSearching] = useState(false);
  useHardwareBack(() => setSearching(false), isSearching);
  const [isBioOpen, setBioOpen] = useState(false);
  const openWorkout = useOpenWorkout(navigation);
  // Passes on the workout alone. Whatever else a list or the search may hand over does not reach
  // `openWorkout`.
  const open = (workout: Workout) => openWorkout(workout);
  // With no dependencies this is sent once for each mount, even while the trainer is not loaded
  // yet.
  useEffect(() => Analytics.track(analyticsEvent.TRAINER_OVERVIEW_SCREEN_ACTIVE), []);

  // The first name is the sign that there is enough to draw. This return must stay below all the
  // hooks, since React needs the same hooks in the same order at each render.
  if (!trainer.first_name) {
    // If trainers are there and still give no name for this id, waiting will not help, and it
    // counts as a failure. With an empty list only `failure` decides, so that a list still on its
    // way is not taken for an unknown trainer.
    const isUnknown = trainers.length > 0;
    return (
      <UnloadedScreen navigation={navigation} failure={isUnknown || failure} reload={reload} />
    );
  }
  // The picture takes its height from the same `header` that `TabbedPage` gets, because that one
  // scales and moves it by this height. The button for the biography appears only if there is a
  // text, so the modal's empty fallback is never opened from it.
  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={title}
          canGoBack
          backNavColor={pallette.brandNavy}
          hideProfile
          headerRight={
            <HeaderButton
              aria-label={isSearching ? 'Close search' : 'Search'}
              onPress={() => setSearching(!isSearching)}
            >
              <SvgIcons type={isSearching ? ICON_TYPE.CloseIcon : ICON_TYPE.Search} />
            </HeaderButton>
          }
        />
      }
      over={
        <BioModal
          theme="Trainer Overview Bio"
          isVisible={isBioOpen}
          title={title}
          description={trainer.long_biography ?? ''}
          onClose={() => setBioOpen(false)}
        />
      }
    >
      <View style={Styles.flex}>
        <View {...covered(isSearching)} style={Styles.flex}>
          <TabbedPage
            header={header}
            routes={TABS}
            onIndexChange={(place) =>
              TrackingServices.Mparticle.logScreenEvent('TrainerOverviewScreen', {
                tab_name: TABS[place]?.title,
              })
            }
            picture={
              <AdvancedBackgroundImage
                url={trainer.image_bio}
                alternative={AlternativeImageType.WORKOUT}
                height={header.height}
                forcedLoad
              >
                <PictureShade text="bottom" />
              </AdvancedBackgroundImage>
            }
            onPicture={
              <>
                <View style={styles.name}>
                  <BetterTimes
                    text={trainer.first_name}
                    fontSize={FONT_SIZE.Mh1}
                    color={PrimaryColour.FireOrange}
                  />
                </View>
                {!!trainer.long_biography && (
                  <Button
                    testID="viewBioBtn"
                    label={ExploreWorkoutsText.VIEW_BIO}
                    size={BUTTON_SIZE.Large}
                    onPress={() => setBioOpen(true)}
                  />
                )}
              </>
            }
            renderScene={({ key }) =>
              key === 'workouts' ? (
                <TrainerWorkoutList trainerId={trainer.id} onPress={open} />
              ) : (
                <TrainerGuideList trainerId={trainer.id} navigation={navigation} />
              )
            }
          />
        </View>
        <TrainerSearch
          trainerId={trainer.id}
          trainerName={title}
          isOpen={isSearching}
          onOpenWorkout={open}
        />
      </View>
    </Screen>
  );
}

/**
 * Brings the answer into the pair of failure and data that `usePagedList` is also given by
 * `findResults`. An answer without `data` counts as failed and is replaced by a general error; the
 * tab shows a generic message in any case. `next` is missing for the first page.
 */
async function fetchWorkouts(trainerId: number, next?: string) {
  const answer = await getTrainerWorkouts(trainerId, next);
  return 'data' in answer ? ([null, answer] as const) : ([new Error('No workouts'), null] as const);
}

type TrainerWorkoutListProps = { trainerId: number; onPress: (workout: Workout) => void };

/**
 * `fetchWorkouts` stands outside the component, so the paged list gets the same function at each
 * render and only the trainer can change.
 */
function TrainerWorkoutList({ trainerId, onPress }: TrainerWorkoutListProps) {
  const workouts = usePagedList(fetchWorkouts, trainerId);
  const { items, isLoading, reload, listProps } = workouts;
  // Loading and failure are drawn in the footer and not in place of the list. The `TabbedList`
  // therefore stays mounted from the start, keeps the room for the header above the panel and can
  // be moved by a drag on the picture. Once there are items, `ListFoot` takes over the footer.
  return (
    <TabbedList
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <WorkoutListItem
          workout={item}
          onPress={onPress}
          subtitleFormat={WorkoutListItemSubtextFormat.CATEGORY_AND_DIFFICULTY}
          style={styles.row}
        />
      )}
      ListFooterComponent={
        items ? (
          <ListFoot {...workouts} />
        ) : (
          <View style={styles.unloaded}>
            <LoadingErrorPanel loading={isLoading} errorMsg={Errors.GENERIC} onReload={reload} />
          </View>
        )
      }
      {...listProps}
    />
  );
}

type TrainerGuideListProps = { trainerId: number; navigation: Navigation };

/**
 * Has no paging: all programs are loaded as one list, and this tab shows the part that belongs to
 * the trainer.
 */
function TrainerGuideList({ trainerId, navigation }: TrainerGuideListProps) {
  const { guides, failure, reload } = useLoadedGuides();
  const userGuide = useUserGuide();
  // A program counts as hers whether she is its main or its second trainer, so one led by two
  // trainers appears on both their pages.
  const hers = guides.filter(
    ({ trainer, secondary_trainer }) =>
      trainer?.id === trainerId || secondary_trainer?.id === trainerId,
  );
  // The main trainer of the program goes along, even if the page belongs to its second one.
  const open = (guide: Guide) =>
    navigation.navigate('ChooseProgram', {
      selectedTrainer: guide.trainer,
      guide,
      explore: true,
    });
  // The footer asks for `guides`, not for `hers`. Without any programs the list is still loading
  // or has failed, and the panel says which. A trainer who simply has none gets an empty tab and
  // no endless loading sign.
  return (
    <TabbedList
      data={hers}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <GuideListItem
          guide={item}
          onPress={open}
          isCurrentUserGuide={item.id === userGuide?.guide?.id}
          style={styles.row}
        />
      )}
      ListFooterComponent={
        guides.length ? null : (
          <View style={styles.unloaded}>
            <LoadingErrorPanel loading={!failure} errorMsg={Errors.GENERIC} onReload={reload} />
          </View>
        )
      }
    />
  );
}

/**
 * The side padding is set on the rows because `TabbedList` sets `contentContainerStyle` after its
 * other props, so a padding passed to it that way would be lost. The name takes no touches itself
 * and leaves them to what lies around it.
 */
const styles = StyleSheet.create({
  name: { pointerEvents: 'none' },
  row: { paddingHorizontal: SPACING.S },
  unloaded: { padding: SPACING.M },
});
