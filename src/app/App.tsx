import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PhotoFrameHost } from '@/components/photo/PhotoFrameHost';
import { PickerHost } from '@/components/pickers/PickerHost';
import { loadFonts } from '@/design/fonts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { PRIMARY_THEME, ThemeContext } from '@/design/theme';
import { GestureRoot } from '@/platform/GestureRoot';
import { ChallengeModalContext } from '@/shell/contexts/ChallengeModalContext';
import { RemoteAppSettingsContext } from '@/shell/contexts/RemoteAppSettingsContext';
import { RewardsContext } from '@/shell/contexts/RewardsContext';
import { store } from '@/store/store';
import { WorkoutAudioPlayer } from '@/workout/audio/WorkoutAudioPlayer';
import { AppModals } from './AppModals';
import { AppConnectivity } from './connectivity/AppConnectivity';
import { NavigationRoot } from './navigation/NavigationRoot';
import { StoredState } from './start/StoredState';
import { useAppProvider } from './start/useAppProvider';
import { useChallengeModalBootstrap } from './start/useChallengeModalBootstrap';
import { useFileCleaning } from './start/useFileCleaning';
import { useRemoteAppSettingsBootstrap } from './start/useRemoteAppSettingsBootstrap';
import { useRewardsSystemBootstrap } from './start/useRewardsSystemBootstrap';

loadFonts();

export function App() {
  const { readyState } = useAppProvider();
  const remoteAppSettings = useRemoteAppSettingsBootstrap();
  const challengeModal = useChallengeModalBootstrap();
  const rewards = useRewardsSystemBootstrap();
  useFileCleaning();

  return (
    <Provider store={store}>
      <ThemeContext value={PRIMARY_THEME}>
        <RemoteAppSettingsContext value={{ remoteAppSettings }}>
          <RewardsContext
            value={{
              checkRewards: rewards.checkRewards,
              isChecking: rewards.isCheckingRewards,
              isOpen: rewards.rewardsModalBadges.length > 0,
              openRewardsModal: rewards.openRewardsModal,
              goToAchievements: rewards.goToAchievements,
            }}
          >
            <ChallengeModalContext
              value={{
                isOpen: challengeModal.isChallengeModalOpen,
                openCompletedChallengeModal: challengeModal.openCompletedChallengeModal,
              }}
            >
              <StoredState>
                <GestureRoot>
                  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
                    <AppConnectivity />
                    <StatusBar barStyle="light-content" backgroundColor="transparent" translucent />
                    <WorkoutAudioPlayer />
                    {readyState ? <NavigationRoot /> : <LoadingSpinner />}
                    <AppModals
                      challenges={{
                        challenges: challengeModal.completedChallenges,
                        onCloseClick: challengeModal.closeCompletedChallengeModal,
                      }}
                      rewards={{
                        badges: rewards.rewardsModalBadges,
                        onCloseClick: rewards.closeRewardsModal,
                      }}
                    />
                    <PickerHost />
                    <PhotoFrameHost />
                  </SafeAreaProvider>
                </GestureRoot>
              </StoredState>
            </ChallengeModalContext>
          </RewardsContext>
        </RemoteAppSettingsContext>
      </ThemeContext>
    </Provider>
  );
}
