import { type ComponentProps, type ComponentType, useState } from 'react';
import type { CompleteChallengeModal } from '@/challenges/completed/CompleteChallengeModal';
import type { RewardsModal } from '@/challenges/rewards/RewardsModal';
import { useLoaded } from '@/components/hooks/useLoaded';
import { ErrorBoundary } from '@/components/small/ErrorBoundary';
import { useIsOccupied } from './navigation/useIsOccupied';

const loadChallenges = async () =>
  (await import('@/challenges/completed/CompleteChallengeModal')).CompleteChallengeModal;
const loadRewards = async () => (await import('@/challenges/rewards/RewardsModal')).RewardsModal;

const KINDS = ['challenges', 'rewards'] as const;

type AppModalsProps = {
  challenges: ComponentProps<typeof CompleteChallengeModal>;
  rewards: ComponentProps<typeof RewardsModal>;
};

/**
 * What congratulates the member, over whichever screen she is on. It waits for the end of a workout, and one thing until
 * she has closed the other.
 */
export function AppModals({ challenges, rewards }: AppModalsProps) {
  const isWaiting = {
    challenges: challenges.challenges.length > 0,
    rewards: rewards.badges.length > 0,
  };
  const [shown, setShown] = useState<keyof typeof isWaiting>();
  const next = useIsOccupied() ? undefined : KINDS.find((kind) => isWaiting[kind]);
  if (next !== shown && !(shown && isWaiting[shown])) setShown(next);

  return (
    <ErrorBoundary name="Congratulations">
      {shown === 'challenges' && (
        <Fetched key={challenges.challenges[0]?.id} load={loadChallenges} props={challenges} />
      )}
      {shown === 'rewards' && <Fetched load={loadRewards} props={rewards} />}
    </ErrorBoundary>
  );
}

function Fetched<Props extends object>({
  load,
  props,
}: {
  load: () => Promise<ComponentType<Props>>;
  props: Props;
}) {
  const Modal = useLoaded(load);
  return Modal && <Modal {...props} />;
}
