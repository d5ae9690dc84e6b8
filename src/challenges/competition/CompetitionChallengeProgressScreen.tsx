import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { useIsSeen } from '@/components/hooks/useIsSeen';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { AppText, H2, WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';
import { formatDifficultyString } from '@/helpers/programLabels';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { useProfileData } from '@/services/profile/useProfileData';
import { NavBar } from '@/shell/header/NavBar';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import { findCompetition } from '../api/challenges';
import {
  getCompetitionChallengeRegistration,
  getCompetitionChallengeWorkouts,
} from '../api/registrations';
import { useCongratulate } from '../completed/useCongratulate';
import { chosenOption, subChallengeOf } from '../rules/subChallenges';
import { useCompetitionChallengeWorkouts } from '../state/hooks';
import type {
  Challenge,
  CompetitionChallengeRegistration,
  CompetitionWorkoutEntry,
} from '../types';
import { CompetitionPage } from './CompetitionPage';
import { CompetitionWorkoutRow } from './CompetitionWorkoutRow';

type Own = { challenge: Challenge; registration: CompetitionChallengeRegistration };

/** Without them it shows the competition that she takes part in. */
export type CompetitionChallengeProgressParams = Partial<Own> | undefined;

/** The workouts of her competition: those that she has done, and those that are still locked. */
export function CompetitionChallengeProgressScreen({
  navigation,
  route,
}: ScreenProps<'CompetitionChallengeProgressScreen'>) {
  const { email = '', id = 0 } = useProfileData();
  const { challenge, registration } = route.params ?? {};
  const congratulate = useCongratulate();
  const { data, failure, reload } = useFetched(
    required(async () =>
      challenge?.subChallenges && registration
        ? { challenge, registration }
        : fetchOwn((part) => findCompetition(email, id, part, congratulate)),
    ),
  );

  return data ? (
    <Progress navigation={navigation} {...data} />
  ) : (
    <UnloadedScreen
      navigation={navigation}
      bar={<NavBar navigation={navigation} transparent canGoBack circleBack hideBackText />}
      failure={failure}
      reload={reload}
    />
  );
}

async function fetchOwn(find: (part: number) => Promise<Challenge | null>) {
  const [, response] = await getCompetitionChallengeRegistration();
  const [registration] = response?.data ?? [];
  const challenge = registration && (await find(registration.competition_challenge.id));
  return challenge ? { challenge, registration } : null;
}

function Progress({ navigation, challenge, registration }: Own & { navigation: Navigation }) {
  const { competition_challenge, trainer, optional_preferences, difficulty } = registration;
  const subChallenge = subChallengeOf(challenge.subChallenges, registration);
  const trainers = [trainer, optional_preferences?.trainer].map(getTrainerDisplayName);

  return (
    <CompetitionPage
      navigation={navigation}
      testID="competitionProgressScreen"
      picture={
        chosenOption(subChallenge, registration)?.overview_image ?? competition_challenge.image
      }
    >
      <View style={styles.content}>
        <AdvancedImage
          url={challenge.secondaryLogoImageUrl}
          width={192}
          height={36}
          contentFit="contain"
          style={styles.logo}
        />
        <AppText text={`With ${trainers.filter(Boolean).join(' and ')}`} />
        <AppText
          text={`${formatDifficultyString(difficulty)} | ${subChallenge?.goal?.title ?? ''}`}
          weight={WEIGHT.Bold}
        />
        <CollapsibleText text={competition_challenge.description ?? ''} limit={150} noHtmlContent />
      </View>
      <Workouts navigation={navigation} challenge={challenge} registration={registration} />
    </CompetitionPage>
  );
}

/** Loaded anew whenever she comes back, since more may be released. */
function Workouts({ navigation, challenge, registration }: Own & { navigation: Navigation }) {
  const dispatch = useAppDispatch();
  const groups = useCompetitionChallengeWorkouts();
  const [isLoading, setLoading] = useState(true);
  const subChallenge = subChallengeOf(challenge.subChallenges, registration);

  const load = async () => {
    setLoading(true);
    if (subChallenge) {
      await dispatch(getCompetitionChallengeWorkouts(registration.id, subChallenge));
    }
    setLoading(false);
  };
  const isSeen = useIsSeen();
  const loadAnew = useEffectEvent(load);
  useEffect(() => {
    if (isSeen) loadAnew();
  }, [isSeen]);

  const open = (workout: CompetitionWorkoutEntry) =>
    getCallbackToGoToWorkoutOverview(navigation, {
      offline: false,
      resetThemeFromParent: true,
      workoutCompleted: workout.completed,
      userWorkout: workout.userWorkout,
      challenge: { name: challenge.name },
    })(workout);

  if (groups.length === 0) {
    return (
      <View style={styles.unloaded}>
        <LoadingErrorPanel loading={isLoading} errorMsg={Errors.GENERIC} onReload={load} />
      </View>
    );
  }
  return groups.map(({ id, groupName, rowData }) => (
    <View key={id} style={styles.group}>
      <H2 text={groupName} weight={WEIGHT.SemiBold} style={styles.groupName} />
      {rowData.map((workout) => (
        <CompetitionWorkoutRow
          key={workout.userWorkout.id}
          testID={`competitionWorkout-${workout.userWorkout.id}`}
          workout={workout}
          completed={workout.completed}
          onWorkoutPressed={open}
          style={styles.workout}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  content: { gap: SPACING.Xxs, padding: SPACING.S },
  logo: { width: 192, height: 36, backgroundColor: 'transparent' },
  unloaded: { height: 240 },
  group: { marginBottom: SPACING.S },
  workout: { paddingHorizontal: SPACING.S },
  groupName: { paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxs },
});
