import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour, SPACING } from '@/design/theme';
import { JoinedPill } from './ChallengeBox';
import type { ChallengeViewProps } from './ChallengeViewProps';

const WIDTH = DeviceWidth - 2 * SPACING.S;

/** Some weeks with a trainer, for which workouts open one after the other. */
export const CompetitionChallengeBox = ({
  navigation,
  challenge,
  isJoined,
}: ChallengeViewProps) => (
  <View>
    <View
      style={[
        styles.card,
        { backgroundColor: challenge.backgroundTopColor ?? PrimaryColour.Midnight },
      ]}
    >
      <AdvancedImage
        url={challenge.dashboardImageUrl}
        width={WIDTH}
        height={WIDTH / 2.2}
        style={styles.picture}
      />
      <Touchable
        aria-label={challenge.name}
        onPress={() =>
          navigation.navigate(NavigationScreens.COMPETITION_CHALLENGE_SCREEN, {
            challengeId: challenge.id,
          })
        }
        style={styles.row}
      >
        <View style={styles.logoPlace}>
          <AdvancedImage
            url={challenge.primaryLogoImageUrl}
            width={192}
            height={36}
            contentFit="contain"
            style={styles.logo}
          />
        </View>
        <SvgIcons type={ICON_TYPE.ArrowRight} width={30} height={30} fill={PrimaryColour.White} />
      </Touchable>
    </View>
    {isJoined && <JoinedPill style={styles.joined} />}
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 16, ...Styles.shadowBlackDark },
  picture: {
    width: WIDTH,
    height: WIDTH / 2.2,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'transparent',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: SPACING.Xs,
  },
  logoPlace: { flex: 1 },
  logo: { width: 192, height: 36, backgroundColor: 'transparent' },
  joined: { position: 'absolute', top: -14, left: 15 },
});
