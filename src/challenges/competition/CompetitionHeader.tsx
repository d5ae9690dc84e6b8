import { format } from 'date-fns/format';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { CHALLENGE_TEXT, COMPETITION_CHALLENGE_TEXT } from '@/constants/texts';
import { Gradient } from '@/design/Gradient';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { badgePart, FULL_BADGE } from '../rules/competitionWorkouts';
import type { Standing } from '../rules/standing';
import type { Challenge } from '../types';

type CompetitionHeaderProps = {
  challenge: Challenge;
  state: Standing;
  /** How much of the badge is filled. */
  fillStep: number;
};

const { White, Midnight } = PrimaryColour;

/** The badge of a competition as far as she has filled it, and when it all happens. */
export function CompetitionHeader({ challenge, state, fillStep }: CompetitionHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { badgeAnimationUrl, backgroundTopColor, backgroundBottomColor } = challenge;
  const isFilled = state.isEarned || fillStep > 0;

  return (
    <Gradient
      direction="vertical"
      colors={[backgroundTopColor ?? Midnight, backgroundBottomColor ?? Midnight]}
      style={[styles.header, { paddingTop: top + SPACING.Xl }]}
    >
      {state.isJoined && !state.hasStarted && (
        <AppText
          text={timeToGo(state)}
          color={White}
          weight={WEIGHT.Bold}
          style={[styles.timeToGo, { top: top + SPACING.Xs }]}
        />
      )}
      {badgeAnimationUrl && (
        <VectorAnimation
          source={badgeAnimationUrl}
          part={isFilled ? (state.isEarned ? FULL_BADGE : badgePart(fillStep)) : undefined}
          playing={isFilled}
          style={styles.badge}
        />
      )}
      <AppText
        text={statusLine(challenge, state)}
        uppercase
        color={White}
        fontSize={FONT_SIZE.S}
        weight={WEIGHT.SemiBold}
      />
      <AdvancedImage
        url={challenge.primaryLogoImageUrl}
        width={288}
        height={54}
        contentFit="contain"
        style={styles.logo}
      />
    </Gradient>
  );
}

const timeToGo = ({ daysToGo }: Standing) =>
  daysToGo > 0
    ? `${daysToGo} ${COMPETITION_CHALLENGE_TEXT.DAYS_TO_GO}`
    : COMPETITION_CHALLENGE_TEXT.GET_READY;

function statusLine({ startDate, endDate }: Challenge, { isEarned, hasStarted }: Standing) {
  const [start, end] = [startDate, endDate].map((date) => format(toDate(date), 'MMM do'));
  if (isEarned) return CHALLENGE_TEXT.CHALLENGE_COMPLETED;
  return hasStarted ? `${CHALLENGE_TEXT.CHALLENGE_ENDS} ${end}` : `${start} - ${end}`;
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingBottom: SPACING.M,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
  },
  timeToGo: { position: 'absolute', right: SPACING.S },
  badge: { width: 304, height: 304 },
  logo: { width: 288, height: 54, backgroundColor: 'transparent' },
});
