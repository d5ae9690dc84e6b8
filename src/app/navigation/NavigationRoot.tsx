import { useLoaded } from '@/components/hooks/useLoaded';
import { ErrorBoundary } from '@/components/small/ErrorBoundary';
import { isIos } from '@/platform/os';
import { NetworkConnectivityContext } from '@/shell/contexts/NetworkConnectivityContext';
import { WorkoutFilterContext } from '@/shell/contexts/WorkoutFilterContext';
import { useIsConnected } from '../connectivity/useIsConnected';
import { useNetworkConnectivityModal } from '../connectivity/useNetworkConnectivityModal';
import { AppNavigator } from './AppNavigator';
import { useWorkoutFilters } from './useWorkoutFilters';

// Only an iPhone ever opens it.
const offlineSheet = async () =>
  isIos
    ? (await import('../connectivity/NetworkConnectivityModal')).NetworkConnectivityModal
    : null;

function OfflineSheet({ isOpen }: { isOpen: boolean }) {
  const Sheet = useLoaded(offlineSheet);
  return Sheet && <Sheet isOpen={isOpen} />;
}

/** All screens, and what every one of them can ask for. */
export function NavigationRoot() {
  const workoutFilters = useWorkoutFilters();
  const { connectivity, isSheetOpen } = useNetworkConnectivityModal();
  const deviceHasConnection = useIsConnected();

  return (
    <WorkoutFilterContext value={workoutFilters}>
      <NetworkConnectivityContext value={{ ...connectivity, deviceHasConnection }}>
        <AppNavigator />
        <ErrorBoundary name="Offline sheet">
          <OfflineSheet isOpen={isSheetOpen} />
        </ErrorBoundary>
      </NetworkConnectivityContext>
    </WorkoutFilterContext>
  );
}
