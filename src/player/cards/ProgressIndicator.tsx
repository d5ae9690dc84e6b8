import type { Progress } from '../rules/DeckModel';
import { RoundIndicator, SetIndicator } from './SetIndicator';

type ProgressIndicatorProps = { progress: Progress | null; roundTestID?: string };

/** How far she is, in sets or in rounds. */
export function ProgressIndicator({ progress, roundTestID }: ProgressIndicatorProps) {
  if (!progress) return null;
  return progress.kind === 'round' ? (
    <RoundIndicator round={progress.round} testID={roundTestID} />
  ) : (
    <SetIndicator count={progress.count} active={progress.active} />
  );
}
