import { StyleSheet, View } from 'react-native';
import { useMissing } from '@/components/hooks/useMissing';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { NavigationScreens } from '@/constants/routes';
import { Errors, GuideText } from '@/constants/texts';
import { covered } from '@/design/covered';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { loadUserGuideChallenge } from '@/programs/api/guideChallenges';
import { findUserGuide } from '@/programs/api/userGuide';
import { useGuides } from '@/programs/state/useGuides';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { useUserGuideChallenge } from '@/programs/state/useUserGuideChallenge';
import {
  goToExploreGuideChallenge,
  goToGuidePlanOverview,
  goToUserGuideChallengeWorkouts,
} from '@/shell/navigation/openers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';

/** Her program and her challenge, or the ways to one. */
export function ProgramChallengeSection({ navigation }: { navigation: Navigation }) {
  const guides = useGuides();
  const program = useUserGuide();
  const challenge = useUserGuideChallenge();
  const dispatch = useAppDispatch();
  const lost = [
    useMissing(program === undefined, () => dispatch(findUserGuide())),
    useMissing(challenge === undefined, () => dispatch(loadUserGuideChallenge())),
  ].filter(({ failure }) => failure);
  // Until both are known, nobody is told that she has none.
  const isUnknown = program === undefined || challenge === undefined;
  const findProgram = () =>
    navigation.navigate(NavigationScreens.CATEGORISED_PROGRAMS, { explore: true });

  if (lost.length > 0) {
    const askAgain = () => {
      for (const { reload } of lost) reload();
    };
    return <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={askAgain} />;
  }
  return (
    <View {...covered(isUnknown)} style={isUnknown && styles.unknown}>
      <Row
        icon={ICON_TYPE.Strength}
        colour={PrimaryColour.ActiveBlue}
        subtitle={program ? GuideText.MY_PROGRAM : GuideText.YOU_DONT_HAVE_GUIDE_YET}
        title={program ? program.guide.name : GuideText.JOIN_PROGRAM_NOW}
        onPress={
          program
            ? goToGuidePlanOverview(navigation, guides, program.guide.id, program.workout_frequency)
            : findProgram
        }
      />
      <Row
        icon={ICON_TYPE.Endurance}
        colour={SecondaryColour.Turquoise}
        subtitle={challenge ? GuideText.MY_CHALLENGES : GuideText.YOU_DONT_HAVE_CHALLENGE_YET}
        title={challenge ? challenge.guide_challenge.name : GuideText.JOIN_CHALLENGE_NOW}
        onPress={
          challenge
            ? goToUserGuideChallengeWorkouts(navigation)
            : goToExploreGuideChallenge(navigation)
        }
      />
    </View>
  );
}

type RowProps = {
  icon: ICON_TYPE;
  colour: string;
  subtitle: string;
  title: string;
  onPress: () => void;
};

const Row = ({ icon, colour, subtitle, title, onPress }: RowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <SvgIcons type={icon} fill={colour} size={ICON_SIZE.M} />
    <View style={styles.texts}>
      <AppText text={subtitle} fontSize={FONT_SIZE.S} />
      <AppText text={title} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
    </View>
    <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.S} />
  </Touchable>
);

const styles = StyleSheet.create({
  unknown: { opacity: 0, pointerEvents: 'none' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    paddingVertical: SPACING.Xxs,
  },
  texts: { flex: 1 },
});
