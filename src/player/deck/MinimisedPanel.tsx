import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { Styles } from '@/design/styles';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Format } from '@/helpers/durations';
import type { PanelModel, Timing } from '../rules/DeckModel';
import { usePlayer, useShownSeconds } from '../usePlayer';
import { CardTime } from './CardTime';
import { ListItemWorkoutInProgress } from './ListItemWorkoutInProgress';
import { MinimisedRestPanel } from './MinimisedRestPanel';

type MinimisedPanelProps = { panel: PanelModel; workoutColor?: string | null };

/** What is left of the player at the foot, while it is small or a rest goes on beside another exercise. */
export function MinimisedPanel({ panel, workoutColor }: MinimisedPanelProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      {panel.kind === 'rest' ? (
        <RestPanel timing={panel.timing} workoutColor={workoutColor} />
      ) : (
        <ExerciseRow panel={panel} />
      )}
    </View>
  );
}

function RestPanel({ timing, workoutColor }: { timing: Timing; workoutColor?: string | null }) {
  const player = usePlayer();
  const left = useShownSeconds(timing);
  return (
    <MinimisedRestPanel
      restInProgress
      timeToDisplay={Format.timeForDisplay(left)}
      fill={(left / (timing.total || 1)) * 100}
      workoutColor={workoutColor}
      onPress={player.showRest}
      style={styles.rest}
    />
  );
}

function ExerciseRow({ panel }: { panel: Extract<PanelModel, { kind: 'exercise' }> }) {
  const player = usePlayer();
  return (
    <ListItemWorkoutInProgress
      onPress={player.restore}
      itemMeta={panel.summary}
      itemTitle={panel.name}
      itemVideo={panel.video}
      videoPressDisabled
      itemTimer={
        panel.time && <CardTime time={panel.time} color={PrimaryColour.Midnight} size={26} />
      }
      itemTimerButton={panel.button && <RoundButton button={panel.button} />}
    />
  );
}

function RoundButton({
  button,
}: {
  button: NonNullable<Extract<PanelModel, { kind: 'exercise' }>['button']>;
}) {
  const player = usePlayer();
  const isIcon = button === 'pause' || button === 'play';
  const look = {
    type: BUTTON_TYPE.Secondary,
    onPress: button === 'pause' ? player.pause : player.play,
    style: styles.button,
  };
  return isIcon ? (
    <ButtonIconCircle
      {...look}
      size={BUTTON_SIZE.Large}
      icon={button === 'pause' ? ICON_TYPE.Pause : ICON_TYPE.Play}
      iconSize={ICON_SIZE.S}
    />
  ) : (
    <Button {...look} label={button} />
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: PrimaryColour.White,
    ...Styles.shadowBlackDark,
  },
  rest: { marginTop: 0 },
  button: { marginLeft: SPACING.Xxs },
});
