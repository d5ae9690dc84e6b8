import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { FootButton } from '@/components/small/FootButton';
import { NavigationScreens } from '@/constants/routes';
import { COMPETITION_CHALLENGE_TEXT } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import type { Challenge } from '../types';
import { CompetitionPage } from './CompetitionPage';
import { SubChallengeChoice } from './SubChallengeChoice';
import { TextWithLabels } from './TextWithLabels';

export type CompetitionChallengeOverviewParams = {
  challenge: Challenge;
  /** She is in the competition already. */
  switchChallenge?: boolean;
};

/** What a competition is about, and the way to join it. */
export function CompetitionChallengeOverviewScreen({
  navigation,
  route,
}: ScreenProps<'CompetitionChallengeOverviewScreen'>) {
  const { challenge, switchChallenge } = route.params;
  const [isChoosing, setChoosing] = useState(false);
  const subChallenges = challenge.subChallenges ?? [];

  return (
    <CompetitionPage
      navigation={navigation}
      testID="competitionOverviewScreen"
      picture={challenge.overviewHeaderImage}
      video={challenge.overviewVideoUrl}
      scrollEnabled={!isChoosing}
      foot={
        subChallenges.length > 0 ? (
          <FootButton
            label={COMPETITION_CHALLENGE_TEXT.CONTINUE}
            onPress={() => setChoosing(true)}
          />
        ) : (
          <LoadingSpinner />
        )
      }
      over={
        isChoosing && (
          <SubChallengeChoice
            challenges={subChallenges}
            onCloseClick={() => setChoosing(false)}
            onChosen={(djangoChallenge, goal) =>
              navigation.navigate(NavigationScreens.COMPETITION_CHALLENGE_JOIN_SCREEN, {
                switchChallenge,
                djangoChallenge,
                sanityChallenge: challenge,
                goal,
              })
            }
          />
        )
      }
    >
      <View style={styles.content}>
        <View style={styles.signs}>
          <AdvancedImage
            url={challenge.secondaryLogoImageUrl}
            width={160}
            height={30}
            contentFit="contain"
            style={styles.logo}
          />
          <AdvancedImage
            url={challenge.badgeImageUrl}
            width={37}
            height={41.1}
            contentFit="contain"
            style={styles.badge}
          />
        </View>
        <CollapsibleText text={challenge.description ?? ''} limit={150} noHtmlContent />
        {!!challenge.overviewPauseInfo && (
          <TextWithLabels text={challenge.overviewPauseInfo} fontSize={FONT_SIZE.M} />
        )}
        <AppText
          text={challenge.overviewDescription ?? ''}
          fontSize={FONT_SIZE.M}
          color={GraysColour.OriginalGray}
        />
      </View>
    </CompetitionPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.Xs, padding: SPACING.S },
  signs: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { width: 160, height: 30, backgroundColor: 'transparent' },
  badge: { width: 37, height: 41.1, backgroundColor: 'transparent' },
});
