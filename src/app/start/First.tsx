import { StyleSheet, View } from 'react-native';
import { useRewardsInterceptorBootstrap } from '@/challenges/rewards/useRewardsInterceptorBootstrap';
import { DataAppText } from '@/components/small/DataAppText';
import { PosterTitle } from '@/components/small/PosterTitle';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, FirstScreenText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonHollow } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { screens } from '@/design/styles/fragments/screens';
import { FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { useAppBootstrap } from './useAppBootstrap';

/** Where every start of the app begins. */
export function First({ navigation }: ScreenProps<'First'>) {
  const maintenance = useAppBootstrap();
  useRewardsInterceptorBootstrap();
  const { first_name, last_name, username } = useProfileData();

  const openSavedWorkouts = () => {
    Analytics.track(analyticsEvent.INTRO_OFFLINE_BUTTON_PRESSED);
    navigation.navigate(NavigationScreens.SAVED_WORKOUTS, { fromMaintenanceMode: true });
  };

  return (
    <View style={[screens.firstScreenContainer, styles.screen]}>
      <View style={styles.sun} />
      <PosterTitle
        zaravovadiText={FirstScreenText.PRIMARY_TEXT}
        zaravovadiSize={FONT_SIZE.Mh1}
        zaravovadiStyle={screens.firstScreenOverlappingPrimaryText}
        betterTimesText={FirstScreenText.SECONDARY_TEXT}
        betterTimeStyle={[screens.firstScreenOverlappingSecondaryText, styles.secondLine]}
        style={screens.firstScreenOverlappingText}
      />
      {maintenance ? (
        <View style={styles.maintenance}>
          <DataAppText
            text={maintenance.message ?? ''}
            data={{ firstName: first_name || 'user', lastName: last_name, userName: username }}
            textAlign="center"
          />
          {maintenance.showOfflineWorkoutsBtn && (
            <ButtonHollow
              label={ButtonText.OFFLINE_BUTTON}
              size={BUTTON_SIZE.Large}
              style={styles.button}
              onPress={openSavedWorkouts}
            />
          )}
        </View>
      ) : (
        <LoadingSpinner logoStyle={screens.firstScreenLogo} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  sun: {
    position: 'absolute',
    top: '9%',
    alignSelf: 'center',
    width: '118%',
    aspectRatio: 1,
    borderRadius: 1000,
    backgroundColor: PrimaryColour.White,
    opacity: 0.55,
  },
  // Overlaps the corner of the first line and leaves it readable.
  secondLine: { marginLeft: 150 },
  maintenance: { marginTop: SPACING.Xl, paddingHorizontal: SPACING.Xs },
  button: { marginTop: SPACING.M },
});
