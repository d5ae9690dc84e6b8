import { useEffect, useEffectEvent, useState } from 'react';
import { getTrainerFullName } from '@/helpers/trainers';
import { useAppDispatch } from '@/store/hooks';
import { setTrackingInfo } from '@/store/offlineData/training';
import { getCompetitionChallengeRegistration } from '../api/registrations';
import { subChallengeOf } from '../rules/subChallenges';
import { useCompetitionChallengeTrackingData } from '../state/hooks';
import type { Challenge, CompetitionChallengeRegistration } from '../types';

/** The member's registration for a part of this competition, as soon as it is known that she takes part. */
export function useRegistration(challenge?: Challenge) {
  const dispatch = useAppDispatch();
  const trackingInfo = useCompetitionChallengeTrackingData();
  const [registration, setRegistration] = useState<CompetitionChallengeRegistration>();
  const [tries, setTries] = useState(1);
  const isSubscribed = challenge?.status?.isSubscribed === true;

  const load = useEffectEvent(async () => {
    const [, response] = await getCompetitionChallengeRegistration();
    const found = response?.data?.find((one) => subChallengeOf(challenge?.subChallenges, one));
    setRegistration(found);
    if (!found || trackingInfo) return;
    dispatch(
      setTrackingInfo({
        'Competition Challenge Name': found.competition_challenge.name,
        'Competition Challenge Trainer Name': getTrainerFullName(found.trainer),
        'Competition Challenge Difficulty': found.difficulty,
        'Competition Challenge Optional Workout': found.optional_workout_type ?? undefined,
        'Competition Challenge Goal':
          subChallengeOf(challenge?.subChallenges, found)?.goal?.title ?? null,
      }),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks anew.
  useEffect(() => {
    if (isSubscribed) load();
  }, [isSubscribed, tries]);

  return {
    registration,
    subChallenge: subChallengeOf(challenge?.subChallenges, registration),
    /** Asks again after a failure. */
    retry: () => setTries(tries + 1),
    /** For when it has ended on the server. */
    forget: () => setRegistration(undefined),
  };
}
