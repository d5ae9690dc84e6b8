import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { useLastShown } from '@/components/popups/useLastShown';
import { PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonHollow } from '@/design/buttons';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { PauseCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CardFrame } from '../CardFrame';
import { PauseCardToggler } from './PauseCardToggler';

type Question = { title: string; description: string; action: string; onAction: () => void };

/** What she can do in a break: leave the group or the workout, and choose how the player behaves. */
export function PauseCard({ card }: { card: PauseCardModel }) {
  const player = usePlayer();
  const [asked, setAsked] = useState<Question>();
  const question = useLastShown(asked);
  const goBack = () => setAsked(undefined);
  const skip = PlayerText.skipGroup(card.groupName);
  const restart = PlayerText.restartGroup(card.groupName);

  return (
    <CardFrame isScrolled>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {card.canSkip && (
          <Button
            testID={skip}
            label={skip}
            size={BUTTON_SIZE.Large}
            onPress={() =>
              setAsked({
                title: `${skip}?`,
                description: PlayerText.SURE_TO_SKIP,
                action: PlayerText.SKIP,
                onAction: player.skipGroup,
              })
            }
          />
        )}
        {card.canRestart && (
          <Button
            label={restart}
            size={BUTTON_SIZE.Large}
            onPress={() =>
              setAsked({
                title: `${restart}?`,
                description: PlayerText.SURE_TO_RESTART,
                action: PlayerText.RESTART,
                onAction: player.restartCircuit,
              })
            }
          />
        )}
        <Button
          label={PlayerText.END_WORKOUT}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          onPress={player.quit}
        />
        <H3 text={PlayerText.WORKOUT_SETTINGS} style={styles.heading} />
        <View>
          {card.showsUpNextSetting && <PauseCardToggler settingName="disableUpNext" />}
          <PauseCardToggler settingName="disableAudio" />
          <PauseCardToggler settingName="disableSFX" />
          {card.showsRestSetting && <PauseCardToggler settingName="disableRestTimer" />}
        </View>
        {card.canOpenOverview && (
          <ButtonHollow
            testID="workoutOverviewFromPauseBtn"
            label={PlayerText.WORKOUT_OVERVIEW}
            size={BUTTON_SIZE.Large}
            onPress={player.openOverview}
            style={styles.last}
          />
        )}
      </ScrollView>
      {question && (
        <ActionConfirmModal
          isVisible={asked !== undefined}
          theme={question.title}
          title={question.title}
          description={question.description}
          // Both actions lose something, so the way back comes first.
          confirmText={PlayerText.RETURN_TO_WORKOUT}
          declineText={question.action}
          buttonSize={BUTTON_SIZE.Large}
          onConfirm={goBack}
          onBack={goBack}
          onDecline={question.onAction}
        />
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: SPACING.Xxs, padding: SPACING.S },
  heading: { marginTop: SPACING.Xxs },
  last: { marginTop: 'auto' },
});
