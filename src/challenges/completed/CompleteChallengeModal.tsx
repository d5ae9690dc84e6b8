import { useEffect, useEffectEvent, useState } from 'react';
import { useProfileData } from '@/services/profile/useProfileData';
import { getChallenges } from '../api/challenges';
import type { Challenge } from '../types';
import { CompletedChallengePopup } from './CompletedChallengePopup';

type CompleteChallengeModalProps = {
  challengeIds: string[];
  /** Takes the challenges that she has seen. */
  onCloseClick: (seen: string[]) => void;
};

/**
 * Congratulates the member on the challenges that she has completed, the last one in front. Closing one closes all; what
 * she completes meanwhile has its turn after that.
 */
export function CompleteChallengeModal({
  challengeIds,
  onCloseClick,
}: CompleteChallengeModalProps) {
  const { email, id } = useProfileData();
  const [ids] = useState(challengeIds);
  const [completed, setCompleted] = useState<Challenge[]>([]);
  const close = () => onCloseClick(ids);

  const load = useEffectEvent(async () => {
    if (!email || !id) return;
    const answer = await getChallenges(email, String(id));
    const found = (answer?.challenges ?? []).filter((challenge) => ids.includes(challenge.id));
    setCompleted(found);
    // Without a pop-up nothing could close it.
    if (found.length === 0) close();
  });
  useEffect(() => {
    load();
  }, []);

  return completed.map((challenge) => (
    <CompletedChallengePopup key={challenge.id} challenge={challenge} onCloseClick={close} />
  ));
}
