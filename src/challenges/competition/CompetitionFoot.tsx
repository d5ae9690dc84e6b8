import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { DataAppText } from '@/components/small/DataAppText';
import { CHALLENGE_TEXT, COMPETITION_CHALLENGE_TEXT } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import type { Standing } from '../rules/standing';
import type { Challenge } from '../types';

type CompetitionFootProps = {
  challenge: Challenge;
  state: Standing;
  onJoin: () => void;
  onOpenOwn: () => void;
  onQuit: () => void;
};

const large = { type: BUTTON_TYPE.Secondary, size: BUTTON_SIZE.Large };

/** What she can do about a competition. */
export const CompetitionFoot = ({
  challenge,
  state: { canJoin, isJoined, hasStarted },
  onJoin,
  onOpenOwn,
  onQuit,
}: CompetitionFootProps) => (
  <View style={styles.foot}>
    {canJoin && (
      <>
        <Button {...large} label={CHALLENGE_TEXT.JOIN_CHALLENGE} onPress={onJoin} />
        {challenge.registrationEndDate && (
          <DataAppText
            text={challenge.ctaBottomExclusive ?? ''}
            data={{
              registrationEndDay: format(
                toDate(challenge.registrationEndDate),
                'MMM do',
              ).toUpperCase(),
            }}
            fontSize={FONT_SIZE.S}
            color={GraysColour.OriginalGray}
            textAlign="center"
            style={styles.line}
          />
        )}
      </>
    )}
    {isJoined && (
      <>
        <Button
          {...large}
          label={
            hasStarted
              ? COMPETITION_CHALLENGE_TEXT.VIEW_PROGRESS
              : COMPETITION_CHALLENGE_TEXT.VIEW_MY_CHALLENGE
          }
          onPress={onOpenOwn}
        />
        <AppText
          role="button"
          text={CHALLENGE_TEXT.QUIT_CHALLENGE}
          weight={WEIGHT.SemiBold}
          textAlign="center"
          onPress={onQuit}
          style={styles.line}
        />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  foot: { gap: SPACING.Xxxxs, padding: SPACING.Xs, paddingBottom: SPACING.Xxxs },
  // High enough for a finger.
  line: { padding: SPACING.Xxxs },
});
