import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { PictureShade } from '@/components/small/PictureShade';
import { DeviceWidth } from '@/constants/appConstants';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { VideoPlayerHandle } from '@/platform/VideoPlayerProps';
import type { ContentSection } from '../types';

const { ActiveBlue, White } = PrimaryColour;

/** A silent video, which a press shows on the whole screen with its sound. */
export function VideoBlockSection({ section }: { section: ContentSection }) {
  const player = useRef<VideoPlayerHandle>(null);
  const [isFullscreen, setFullscreen] = useState(false);
  // A content card has only texts, so its videos always begin by themselves.
  const waits = section.autoPlay === false;
  const isPaused = waits && !isFullscreen;

  const open = () => {
    if (isFullscreen) return;
    setFullscreen(true);
    player.current?.enterFullscreen();
  };

  if (!section.videoUrl) return null;
  return (
    <CardTouchable testID={`videoBlock-${section.id}`} onPress={open} style={styles.block}>
      <VideoPlayer
        ref={player}
        uri={section.videoUrl}
        fit="cover"
        loop
        muted={!isFullscreen}
        mixWithOthers
        paused={isPaused}
        onFullscreenExit={() => setFullscreen(false)}
        style={StyleSheet.absoluteFill}
      />
      {!isFullscreen && (
        <View pointerEvents="none" style={styles.foot}>
          <PictureShade text="behind" />
          {/* By itself the drawing would lie below the shade. */}
          <View>
            <SvgIcons type={ICON_TYPE.Player} fill={White} />
          </View>
          <AppText
            text={section.title ?? ''}
            fontSize={FONT_SIZE.H3}
            weight={WEIGHT.Bold}
            color={White}
          />
        </View>
      )}
      {isPaused && (
        <View pointerEvents="none" style={styles.centre}>
          <View style={styles.play}>
            <SvgIcons type={ICON_TYPE.Play} size={ICON_SIZE.S} fill={White} />
          </View>
        </View>
      )}
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  block: { height: 1.25 * DeviceWidth, marginBottom: SPACING.L, justifyContent: 'flex-end' },
  foot: { gap: SPACING.Xxxs, padding: SPACING.S, paddingTop: SPACING.Xl },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: {
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 27.5,
    backgroundColor: ActiveBlue,
  },
});
