import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonHollow } from '@/design/buttons';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { PauseCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CardFrame } from '../CardFrame';
import { PauseCardToggler } from './PauseCardToggler';

/** What she can do in a break: leave the group or the workout, and choose how the player behaves. */
export function PauseCard({ card }: { card: PauseCardModel }) {
  const player = usePlayer();
  const [asked, setAsked] = useState<'skip' | 'restart' | null>(null);
  const { groupName } = card;

  return (
    <CardFrame isScrolled>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {card.canSkip && (
          <Button
            testID={PlayerText.skipGroup(groupName)}
            label={PlayerText.skipGroup(groupName)}
            size={BUTTON_SIZE.Large}
            onPress={() => setAsked('skip')}
          />
        )}
        {card.canRestart && (
          <Button
            label={PlayerText.restartGroup(groupName)}
            size={BUTTON_SIZE.Large}
            onPress={() => setAsked('restart')}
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
      <AskFirst
        action={asked}
        groupName={groupName}
        onReturn={() => setAsked(null)}
        onGo={asked === 'restart' ? player.restartCircuit : player.skipGroup}
      />
    </CardFrame>
  );
}

type AskFirstProps = {
  action: 'skip' | 'restart' | null;
  groupName: string;
  onReturn: () => void;
  onGo: () => void;
};

/** Both lose something, so the way back comes first. */
function AskFirst({ action, groupName, onReturn, onGo }: AskFirstProps) {
  const isRestart = action === 'restart';
  const name = isRestart ? PlayerText.restartGroup(groupName) : PlayerText.skipGroup(groupName);
  return (
    <ActionConfirmModal
      isVisible={action !== null}
      theme={`${name}?`}
      title={`${name}?`}
      description={isRestart ? PlayerText.SURE_TO_RESTART : PlayerText.SURE_TO_SKIP}
      confirmText={PlayerText.RETURN_TO_WORKOUT}
      declineText={isRestart ? PlayerText.RESTART : PlayerText.SKIP}
      buttonSize={BUTTON_SIZE.Large}
      onConfirm={onReturn}
      onDecline={onGo}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: SPACING.Xxs, padding: SPACING.S },
  heading: { marginTop: SPACING.Xxs },
  last: { marginTop: 'auto' },
});
