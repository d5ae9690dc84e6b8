/*
 * Draws the progress bar, the time passed, the whole length and three buttons from its props
 * alone. It keeps no state: a press only calls back, and the bar and times move when the owner
 * hands in a new `now`. Limits at either end of the video are therefore the owner's task too.
 */
import { StyleSheet, View } from 'react-native';
import { RedoIcon } from '@/components/icons';
import { ProgressBar } from '@/components/small/ProgressBar';
import { VideoText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Format } from '@/helpers/durations';

const { Midnight, White } = PrimaryColour;

type VideoControlsProps = {
  // In seconds.
  now: number;
  /**
   * 0 until the video has loaded.
   */
  duration: number;
  /**
   * Her own pause. The button does not show a pause that comes from outside.
   */
  isStopped: boolean;
  onRewind: () => void;
  onPlayOrPause: () => void;
  onFastForward: () => void;
};

/** How far a class has come, and the buttons that stop it and go back and forth. */
export function VideoControls({
  now,
  duration,
  isStopped,
  onRewind,
  onPlayOrPause,
  onFastForward,
}: VideoControlsProps) {
  // The icon tells what a press will do, not what the video is doing: Play while it is stopped.
  // The button's label is taken from the same icon, so the two agree.
  const icon = isStopped ? ICON_TYPE.Play : ICON_TYPE.Pause;
  // Second 30 of 120 fills a quarter of the bar. Without the check for 0 the bar would get 0 / 0,
  // which is NaN, before the load.
  return (
    <>
      <ProgressBar progress={duration > 0 ? now / duration : 0} />
      <View style={styles.times}>
        <AppText text={Format.timeForDisplay(now)} color={White} />
        <AppText text={Format.timeForDisplay(duration)} color={White} />
      </View>
      <View style={styles.buttons}>
        <Touchable
          aria-label={VideoText.REWIND}
          onPress={onRewind}
          style={[styles.step, styles.back]}
        >
          <RedoIcon width={32} height={32} fill={White} />
        </Touchable>
        <Touchable aria-label={iconLabel(icon)} onPress={onPlayOrPause} style={styles.play}>
          <SvgIcons type={icon} size={ICON_SIZE.M} fill={Midnight} />
        </Touchable>
        <Touchable aria-label={VideoText.FAST_FORWARD} onPress={onFastForward} style={styles.step}>
          <RedoIcon width={32} height={32} fill={White} />
        </Touchable>
      </View>
    </>
  );
}

/**
 * Both step buttons draw the same icon; `back` mirrors it with a scale of -1, so it points the
 * other way.
 */
const styles = StyleSheet.create({
  times: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.S,
    paddingTop: SPACING.Xxs,
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.M,
    paddingBottom: SPACING.S,
  },
  step: { padding: SPACING.Xxs },
  back: { transform: [{ scaleX: -1 }] },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: White,
  },
});
