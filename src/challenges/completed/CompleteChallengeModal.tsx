import { useEffect, useEffectEvent, useState } from 'react';
import { useProfileData } from '@/services/profile/useProfileData';
import { getChallenges } from '../api/challenges';
import type { Challenge } from '../types';
import { CompletedChallengePopup } from './CompletedChallengePopup';

type CompleteChallengeModalProps = { challengeIds: string[]; onCloseClick: () => void };

/** Congratulates the member on the challenges that she has completed, the last one in front. */
export function CompleteChallengeModal({
  challengeIds,
  onCloseClick,
}: CompleteChallengeModalProps) {
  const { email, id } = useProfileData();
  const [completed, setCompleted] = useState<Challenge[]>([]);

  const load = useEffectEvent(async (ids: string[]) => {
    if (!email || !id) return;
    const { challenges } = await getChallenges(email, String(id));
    const found = challenges.filter((challenge) => ids.includes(challenge.id));
    setCompleted(found);
    // Without a pop-up nothing could close it.
    if (found.length === 0) onCloseClick();
  });
  useEffect(() => {
    load(challengeIds);
  }, [challengeIds]);

  return completed.map((challenge) => (
    <CompletedChallengePopup key={challenge.id} challenge={challenge} onCloseClick={onCloseClick} />
  ));
}
