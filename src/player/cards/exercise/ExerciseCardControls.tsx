import { useState } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { ButtonText, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { SPACING } from '@/design/theme';
import type { ControlsModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { useTestIDs } from '../useCardPlace';

/** Back, play and on. */
export const ExerciseCardControls = ({ controls }: { controls: ControlsModel }) => (
  <View style={styles.row}>
    <PrevExerciseButton {...controls} />
    <PlayPauseButton {...controls} />
    <NextExerciseButton {...controls} />
  </View>
);

type SideProps = Pick<PressableProps, 'disabled' | 'onPress' | 'children'> & { isLeft?: boolean };

/** A press beside the button counts too, since she may be on the floor. */
const Side = ({ isLeft, ...props }: SideProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    {...props}
    style={[styles.side, isLeft && styles.left]}
  />
);

function PrevExerciseButton({ back, canGoBack, groupName }: ControlsModel) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const [isAsking, setAsking] = useState(false);
  if (back === null) return <View style={styles.side} />;
  if (back === 'previous') {
    const button = { disabled: !canGoBack, onPress: () => player.back() };
    return (
      <Side {...button} isLeft>
        <ButtonIconCircle
          {...button}
          testID={nameFor('prevExerciseBtn')}
          aria-label={PlayerText.PREVIOUS}
          type={BUTTON_TYPE.Secondary}
          icon={ICON_TYPE.FullArrowUp}
          iconSize={ICON_SIZE.S}
        />
      </Side>
    );
  }
  const ask = () => setAsking(true);
  return (
    <>
      <Side onPress={ask} isLeft>
        <Button label={ButtonText.FINISH} type={BUTTON_TYPE.Secondary} onPress={ask} />
      </Side>
      <ActionConfirmModal
        theme="Finish Workout Group"
        title={PlayerText.readyToFinish(groupName)}
        isVisible={isAsking}
        onDecline={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false);
          player.finishGroup();
        }}
      />
    </>
  );
}

function PlayPauseButton({ isPlaying, playLabel }: ControlsModel) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const button = {
    testID: nameFor('playPauseBtn'),
    type: BUTTON_TYPE.Secondary,
    onPress: isPlaying ? player.pause : player.play,
  };
  return playLabel ? (
    <Button {...button} label={playLabel} />
  ) : (
    <ButtonIconCircle
      {...button}
      size={BUTTON_SIZE.Large}
      icon={isPlaying ? ICON_TYPE.Pause : ICON_TYPE.Play}
      iconSize={ICON_SIZE.S}
    />
  );
}

function NextExerciseButton({ forward }: ControlsModel) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const onPress = () => player.forward();
  return (
    <Side onPress={onPress}>
      {forward === 'next' ? (
        <Button label={ButtonText.NEXT} onPress={onPress} />
      ) : (
        <ButtonIconCircle
          testID={nameFor('nextExerciseBtn')}
          aria-label={ButtonText.NEXT}
          type={BUTTON_TYPE.Secondary}
          icon={ICON_TYPE.FullArrowDown}
          iconSize={ICON_SIZE.S}
          onPress={onPress}
        />
      )}
    </Side>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xs,
    height: 44,
    marginTop: SPACING.Xxs,
    marginBottom: SPACING.S,
    marginHorizontal: SPACING.Xs,
  },
  side: { flex: 1, height: '100%', alignItems: 'flex-start', justifyContent: 'center' },
  left: { alignItems: 'flex-end' },
});
