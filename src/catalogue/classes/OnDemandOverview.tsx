/*
 * Shows a class of the library or of a guide challenge in the frame of `ClassOverview`, adding a
 * share button and the content below the picture. The class arrives through the route, and
 * `useClass` gets the matching fetcher together with a rule for merging what was given with what
 * is loaded. Its result is spread into the frame and also supplies the event tracking for sharing.
 */
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { ButtonText, Errors, ImmutableText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import {
  canLogGuideChallengeWorkout,
  getOnDemandCategory,
  getOnDemandWorkoutDifficulty,
} from '@/helpers/guideChallenges';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import { shareLink } from '@/platform/shareLink';
import { analyticsEvent } from '@/services/analytics/events';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import {
  getSingleGuideChallengeLiveWorkout,
  getSingleLiveWorkout,
} from '@/workout/api/singleWorkout';
import { TYPE_OF_WORKOUT } from '@/workout/enums';
import { ClassEquipment } from './ClassEquipment';
import { ClassHeading } from './ClassHeading';
import { ClassOverview } from './ClassOverview';
import { onDemandFacts } from './classFacts';
import { useClass } from './useClass';

/** A class of the library, or of a guide challenge. */
export function OnDemandOverview({
  navigation,
  route: { params },
}: ScreenProps<'OnDemandOverview'>) {
  const { workout: given, workoutCompleted } = params;
  // Either sign is enough, and it decides only which fetcher is used; the rest of the page is the
  // same for both kinds.
  const isOfGuideChallenge =
    canLogGuideChallengeWorkout(given) || given.type_of_workout === TYPE_OF_WORKOUT.GuideChallenge;
  // In `known` the later spread wins. Loaded `{ name: 'A', image: 'x', difficulty: 'Hard' }` with
  // given `{ name: 'B', image: '', difficulty: null }` becomes name B, image x and no difficulty.
  // `filled` drops null, undefined and empty strings but keeps 0 and false, so these do override
  // loaded values. Moving the undefined difficulty behind the given fields would wipe out a
  // difficulty that the list does tell.
  const shown = useClass(navigation, params, {
    fetchClass: isOfGuideChallenge ? getSingleGuideChallengeLiveWorkout : getSingleLiveWorkout,
    factsOf: onDemandFacts,
    // The list has the last word, also on a difficulty that it does not tell.
    known: (loaded) => ({ ...loaded, difficulty: undefined, ...filled(given) }),
    isToldUnloaded: true,
  });

  // A rejected address becomes undefined, so a failure and an empty address end in the same alert,
  // and neither is tracked. The event follows the call of `shareLink` without waiting for its
  // outcome.
  const share = async () => {
    const address = await links
      .addressOf({
        id: `onDemandWorkout-${given.id}`,
        title: Constants.joinAppCommunity,
        description: `Join me in the ${Constants.appTitle} app for workout programs and on-demand classes.`,
        link: `OnDemandOverview/workout=~obj/workout-id=${given.id}`,
      })
      .catch(() => undefined);
    if (!address) return alert(Errors.ERROR, Errors.GENERIC);
    shareLink(address, Constants.joinAppCommunity);
    shown.trackWorkoutEvents(analyticsEvent.SHARE_WORKOUT_INITIATED);
  };

  // `shown` is spread first, so the props after it win over fields of the same name. The content
  // draws from the loaded class, but the difficulty also needs one in `shown.workout`: if that has
  // none, the text from the loaded class stays hidden. A length of 0 or null leaves out the length
  // altogether.
  return (
    <ClassOverview
      {...shown}
      navigation={navigation}
      workoutCompleted={workoutCompleted}
      isLiveWorkout
      signs="light-content"
      startTestID="startOnDemandWorkoutBtn"
      otherButton={
        <Button
          label={ButtonText.SHARE}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          onPress={share}
          style={Styles.flex}
        />
      }
      renderContent={(workout, scrollY) => (
        <View style={styles.page}>
          <ClassHeading
            workout={workout}
            length={
              workout.workout_duration_minutes
                ? `${workout.workout_duration_minutes}${ImmutableText.MINS}`
                : undefined
            }
            category={
              <AppText fontSize={FONT_SIZE.S} color={PrimaryColour.ActiveBlue} textAlign="right">
                {getOnDemandCategory(workout)}
                {!!shown.workout.difficulty && !!getOnDemandWorkoutDifficulty(workout) && (
                  <AppText
                    text={` | ${getOnDemandWorkoutDifficulty(workout)}`}
                    color={GraysColour.OriginalGray}
                  />
                )}
              </AppText>
            }
            scrollY={scrollY}
          />
          {workout.description && <AppText text={workout.description} fontSize={FONT_SIZE.M} />}
          <ClassEquipment {...workout} />
        </View>
      )}
    />
  );
}

/** The fields that have a value. */
const filled = <Fields extends object>(record: Fields) =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => (value ?? '') !== ''),
  ) as Partial<Fields>;

const styles = StyleSheet.create({ page: { gap: SPACING.M, padding: SPACING.S } });
