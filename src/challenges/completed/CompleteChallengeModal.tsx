import { useState } from 'react';
import type { Challenge } from '../types';
import { CompletedChallengePopup } from './CompletedChallengePopup';

type CompleteChallengeModalProps = {
  challenges: Challenge[];
  /** Takes the ids of those that she has seen. */
  onCloseClick: (seen: string[]) => void;
};

/**
 * Congratulates the member on the challenges that she has completed, the last one in front. Closing one closes all; what
 * she completes meanwhile has its turn after that.
 */
export function CompleteChallengeModal({ challenges, onCloseClick }: CompleteChallengeModalProps) {
  const [completed] = useState(challenges);
  const close = () => onCloseClick(completed.map(({ id }) => id));

  return completed.map((challenge) => (
    <CompletedChallengePopup key={challenge.id} challenge={challenge} onCloseClick={close} />
  ));
}
