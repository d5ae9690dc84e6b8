import type { ComponentProps, ComponentType } from 'react';
import type { CompleteChallengeModal } from '@/challenges/completed/CompleteChallengeModal';
import type { RewardsModal } from '@/challenges/rewards/RewardsModal';
import { ErrorBoundary } from '@/components/small/ErrorBoundary';
import { useLoaded } from '@/components/small/useLoaded';

const loadChallenges = async () =>
  (await import('@/challenges/completed/CompleteChallengeModal')).CompleteChallengeModal;
const loadRewards = async () => (await import('@/challenges/rewards/RewardsModal')).RewardsModal;

type AppModalsProps = {
  challenges: ComponentProps<typeof CompleteChallengeModal>;
  rewards: ComponentProps<typeof RewardsModal>;
};

/** What congratulates the member, over whichever screen she is on. */
export const AppModals = ({ challenges, rewards }: AppModalsProps) => (
  <ErrorBoundary name="Congratulations">
    {challenges.challengeIds.length > 0 && <Fetched load={loadChallenges} props={challenges} />}
    {rewards.badges.length > 0 && <Fetched load={loadRewards} props={rewards} />}
  </ErrorBoundary>
);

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
