import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonHollow } from '@/design/buttons';
import { FONT_SIZE, ZaravovadiText } from '@/design/text';
import { SPACING } from '@/design/theme';
import { usePlayer } from '../../usePlayer';
import { AboveKeyboard, CardFields } from '../CardFields';
import { CardFrame, StripSummary, StripTitle } from '../CardFrame';
import { CardSummary, CardTitle } from '../CardHeading';
import { useTestIDs } from '../useCardPlace';

type ResultCardProps = {
  testID: string;
  /** Of the exercise or the group. */
  name: string;
  /** What is asked for, unless the fields say it. */
  summary?: string;
  canConfirm?: boolean;
  /** A group can't be taken up again. */
  canGoBack?: boolean;
  confirmTestID?: string;
  /** The fields. */
  children: ReactNode;
};

/** Asks for what she has reached before the workout goes on. */
export function ResultCard({
  testID,
  name,
  summary,
  canConfirm = true,
  canGoBack = true,
  confirmTestID = '',
  children,
}: ResultCardProps) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  return (
    <CardFrame
      testID={testID}
      strip={
        summary ? (
          <View style={styles.strip}>
            <StripSummary text={summary} />
            <ZaravovadiText text={name} fontSize={FONT_SIZE.L} uppercase numberOfLines={2} />
          </View>
        ) : (
          <StripTitle text={name} />
        )
      }
    >
      <View style={styles.heading}>
        <CardTitle text={name} />
        {!!summary && <CardSummary text={summary} />}
      </View>
      <AboveKeyboard>
        <CardFields style={styles.fields}>{children}</CardFields>
      </AboveKeyboard>
      <View style={styles.buttons}>
        {canGoBack && (
          <ButtonHollow
            label={ButtonText.GO_BACK}
            size={BUTTON_SIZE.Large}
            onPress={() => player.back()}
            style={styles.button}
          />
        )}
        <Button
          testID={nameFor(confirmTestID)}
          label={ButtonText.CONFIRM}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          disabled={!canConfirm}
          onPress={player.confirm}
          style={styles.button}
        />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  strip: { gap: SPACING.Xxxxs, marginTop: SPACING.Xxxs },
  heading: {
    alignItems: 'center',
    gap: SPACING.Xxxs,
    paddingTop: SPACING.Xs,
    paddingHorizontal: SPACING.S,
  },
  fields: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxs,
    paddingVertical: SPACING.Xxs,
    paddingHorizontal: SPACING.S,
  },
  buttons: {
    flexDirection: 'row',
    gap: SPACING.Xxs,
    marginTop: SPACING.Xxxs,
    marginBottom: SPACING.S,
    marginHorizontal: SPACING.Xs,
  },
  button: { flex: 1 },
});
