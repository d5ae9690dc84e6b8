import { useRef } from 'react';
import { type Answer, useFetched } from '@/components/hooks/useFetched';
import type { ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { useLastShown } from '@/components/popups/useLastShown';
import { TrainingProgram } from '@/constants/enums';
import { ButtonText } from '@/constants/texts';
import { BUTTON_TYPE } from '@/design/buttons';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { goToExploreGuideChallenge } from '@/shell/navigation/openers';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserGuideChallengeWorkouts, loadUserGuideChallenge } from '../api/guideChallenges';
import { useUserGuideChallenge } from '../state/useUserGuideChallenge';
import { AnimatedGuideChallengeWorkoutOverview } from './AnimatedGuideChallengeWorkoutOverview';
import { ChallengeWorkoutGroup } from './ChallengeWorkoutGroup';
import { GuideChallengeErrorView } from './GuideChallengeErrorView';
import { UserChallengeActions } from './UserChallengeActions';

/** The challenge that she takes part in. */
export function UserGuideChallengeWorkouts({
  navigation,
}: ScreenProps<'UserGuideChallengeWorkouts'>) {
  const dispatch = useAppDispatch();
  const actions = useRef<ActionSheetHandle>(null);
  const running = useUserGuideChallenge();
  const planned = useAppSelector(({ guides }) => guides.userGuideChallengeWorkouts);
  // A challenge that she quits still shows while the screen goes.
  const registration = useLastShown(running ?? undefined);
  const lastPlanned = useLastShown(planned ?? undefined);
  const groups = running ? planned : lastPlanned;
  const missing = planned ? undefined : running?.id;
  const isUnknown = registration === undefined;
  const { isLoading, failure, reload } = useFetched(
    async (id: number | undefined, asks: boolean): Promise<Answer<unknown>> => {
      if (id !== undefined) return dispatch(getUserGuideChallengeWorkouts(id));
      // A link leads here before her challenge is loaded.
      return asks ? dispatch(loadUserGuideChallenge()) : ([null, { data: null }] as const);
    },
    missing,
    isUnknown,
  );

  if ((missing !== undefined || isUnknown) && (isLoading || failure)) {
    return <UnloadedScreen navigation={navigation} failure={failure} reload={reload} />;
  }
  if (!registration || !groups) {
    return (
      <Screen navigation={navigation} bar={null}>
        <GuideChallengeErrorView onGoBack={() => navigation.pop()} />
      </Screen>
    );
  }

  const change = () => {
    const { Mparticle } = TrackingServices;
    Mparticle.logEvent(Mparticle.EVENT.ChangeTrainingPlanInitiated, {
      training_format: TrainingProgram.ONBOARDING_GUIDE_CHALLENGE,
    });
    goToExploreGuideChallenge(navigation)();
  };

  return (
    <Screen
      navigation={navigation}
      testID="userGuideChallengeScreen"
      bar={null}
      underBar
      over={
        <UserChallengeActions sheet={actions} navigation={navigation} registration={registration} />
      }
    >
      <AnimatedGuideChallengeWorkoutOverview
        flatlistID="guideChallengeWorkoutOverviewScreenFlatlist"
        challenge={registration.guide_challenge}
        difficulties={registration.difficulties}
        listData={groups}
        renderFlatlistItem={({ item }) => (
          <ChallengeWorkoutGroup
            navigation={navigation}
            name={item.groupName}
            workouts={item.data.map((userWorkout) => ({
              workout: userWorkout.workout,
              userWorkout,
            }))}
          />
        )}
        primeAction={{
          label: ButtonText.CHANGE_CHALLENGE,
          type: BUTTON_TYPE.Primary,
          onPress: change,
        }}
        canShowMoreAction
        onMoreAction={() => actions.current?.show()}
        goBack={() => navigation.pop()}
      />
    </Screen>
  );
}
