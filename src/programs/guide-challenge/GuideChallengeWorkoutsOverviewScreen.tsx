import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import type { StartDateSheetHandle } from '@/components/popups/ChoosePlanStartDate';
import { FootButton } from '@/components/small/FootButton';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { ButtonText, Errors } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { findGuideChallengeGroups } from '../api/guideChallenges';
import { useGuideChallenges } from '../useGuideChallenges';
import { AnimatedGuideChallengeWorkoutOverview } from './AnimatedGuideChallengeWorkoutOverview';
import { ChallengeWorkoutGroup } from './ChallengeWorkoutGroup';
import { GuideChallengeErrorView } from './GuideChallengeErrorView';
import { JoinChallenge } from './JoinChallenge';

export type GuideChallengeOverviewParams = {
  id: number;
  /** What she has chosen, where there is a choice. */
  difficulty?: string | null;
  frequency?: string | null;
  fromSignup?: boolean;
  explore?: boolean;
};

/** A challenge before she joins it. */
export function GuideChallengeWorkoutsOverviewScreen({
  navigation,
  route,
}: ScreenProps<'GuideChallengeWorkoutsOverviewScreen'>) {
  const { id, difficulty, frequency } = route.params;
  const dispatch = useAppDispatch();
  const sheet = useRef<StartDateSheetHandle>(null);
  const { challenges, isLoading } = useGuideChallenges();
  const challenge = challenges.find((one) => one.id === id);
  const groups = useFetched(
    (...choice: [number, string | null | undefined, string | null | undefined]) =>
      dispatch(findGuideChallengeGroups(...choice)),
    id,
    difficulty,
    frequency,
  );

  if (isLoading || groups.isLoading) return <UnloadedScreen navigation={navigation} />;
  if (!challenge) {
    return (
      <Screen navigation={navigation} bar={null}>
        <GuideChallengeErrorView onGoBack={() => navigation.pop()} />
      </Screen>
    );
  }

  const join = () => {
    Analytics.track('Challenge Joined', { 'Challenge Name': challenge.name }, true);
    sheet.current?.show();
  };

  return (
    <Screen
      navigation={navigation}
      testID="guideChallengeOverviewScreen"
      bar={null}
      underBar
      foot={<FootButton label={ButtonText.JOIN_CHALLENGE} onPress={join} />}
      over={
        <JoinChallenge
          sheet={sheet}
          navigation={navigation}
          challenge={challenge}
          difficulty={difficulty}
          frequency={frequency}
        />
      }
    >
      <AnimatedGuideChallengeWorkoutOverview
        challenge={challenge}
        difficulties={difficulty ? [difficulty] : challenge.difficulties}
        listData={groups.data ?? []}
        renderFlatlistItem={({ item }) => (
          <ChallengeWorkoutGroup
            navigation={navigation}
            name={item.groupName}
            workouts={item.data.map((workout) => ({ workout }))}
          />
        )}
        renderFooterComponent={() =>
          groups.failure ? (
            <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={groups.reload} />
          ) : (
            <View style={styles.footer} />
          )
        }
        goBack={() => navigation.pop()}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ footer: { height: SPACING.Xs } });
