/*
 * Plays a class, lets her jump between its sections and swap its sound for music of her own.
 * Place, duration, pause and music source are kept here: the player's events feed the first two,
 * the controls and sections show them, and both move the video through `goTo`. Going between class
 * music and her own changes the file, and `goesOnAt` carries the place across the new load. A
 * config with an error is reported from an effect and nothing is drawn.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import type { ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { CloseVideoButton } from '@/components/small/CloseVideoButton';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { emptyFunc } from '@/helpers/functions';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { VideoPlayerHandle } from '@/platform/VideoPlayerProps';
import { CLASS_MUSIC, MusicSources } from './MusicSources';
import { ErrorCodes, findConfigError } from './playerErrors';
import { useCloseButton } from './useCloseButton';
import { VideoControls } from './VideoControls';
import { VideoSections } from './VideoSections';
import type { Playlists, VideoGroup } from './videoMetadata';

export type VideoConfig = {
  videoURL: string;
  /**
   * Null when the class has no such version. It must be there when music of her own is allowed, or
   * the config counts as an error.
   */
  videoWithoutMusicURL: string | null;
  groups: VideoGroup[];
};

type OnDemandVideoPlayerViewProps = {
  config: VideoConfig;
  /** She may hear music of her own with the version without music. */
  allowExternalMusicSource: boolean;
  labels: { changeMusicSource: string };
  playlists: Playlists;
  /**
   * Null does not block the choice of Apple Music; it only has the missing token reported.
   */
  appleMusicToken: string | null;
  isPaused: boolean;
  onLoad: (video: { duration: number }) => void;
  onProgress: (seconds: number) => void;
  onVideoPlayerCloseButtonPressed: () => void;
  onVideoPlayerVideoDidEnd: () => void;
  onVideoPlayerDidError: (errorCode: ErrorCodes) => void;
  onVideoPlayerLoadingVideo: () => void;
  onVideoPlayerReadyToPlay: () => void;
  onVideoPlayerMusicSourceChanged: (formerMusicSource: string, musicSource: string) => void;
  onVideoPlayerDidRewind: () => void;
  onVideoPlayerDidFastForward: () => void;
  onVideoPlayerDidPause: () => void;
  onVideoPlayerDidPlay: () => void;
};

/** In seconds. */
const STEP = 10;
const { Midnight, White } = PrimaryColour;

/**
 * A class on video with its parts below, each of which she can go to. On a phone that lies the video fills the screen,
 * and the buttons over it come and go.
 */
export function OnDemandVideoPlayerView({
  config,
  allowExternalMusicSource,
  labels,
  playlists,
  appleMusicToken,
  isPaused,
  ...on
}: OnDemandVideoPlayerViewProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  // A square window counts as upright.
  const isLying = width > height;
  // Upright, the buttons have room of their own and stay; the hook then ignores presses on the
  // video.
  const buttons = useCloseButton(isLying);
  // An effect event sees the hook's latest state without being a dependency, so the effect below
  // runs only when the phone is turned.
  const hideLater = useEffectEvent(buttons.onPlayingChange);
  useEffect(() => {
    // Turning the phone does not start or stop the video, so without this call nothing would set
    // the delay after which the buttons hide.
    if (isLying) hideLater();
  }, [isLying]);

  const player = useRef<VideoPlayerHandle>(null);
  const sources = useRef<ActionSheetHandle>(null);
  const [musicSource, setMusicSource] = useState<string>(CLASS_MUSIC);
  // Her own pause, kept apart from `isPaused`, which comes from outside. The video runs only when
  // both are false.
  const [isStopped, setStopped] = useState(false);
  const [duration, setDuration] = useState(0);
  const [now, setNow] = useState(0);
  /** Where the other version of the video goes on. */
  const goesOnAt = useRef(0);
  useHardwareBack(on.onVideoPlayerCloseButtonPressed);

  const error = findConfigError(config, allowExternalMusicSource, labels);
  const report = useEffectEvent(on.onVideoPlayerDidError);
  // Reporting can alert and leave the screen, so it waits until after the render, and it happens
  // once for as long as the error stays the same.
  useEffect(() => {
    if (error !== undefined) report(error);
  }, [error]);
  // Must stay below every hook, as React needs the same hooks in the same order on each render.
  // Compared with undefined because the first error code is 0.
  if (error !== undefined) return null;

  const goTo = (seconds: number) => {
    // Keeps the place inside the video: 10 back from second 4 gives 0, and 10 on from 95 of 100
    // gives 100. Before the load the duration is 0, and so is every place.
    const place = Math.max(0, Math.min(seconds, duration));
    player.current?.seek(place);
    // Set at once, without waiting for the player's next progress, so a second press counts on
    // from the new place.
    setNow(place);
  };
  const chooseMusic = (chosen: string) => {
    sources.current?.dismiss();
    // Only a report: the choice goes on below, as the music can play in the service's own app.
    if (chosen === 'appleMusic' && !appleMusicToken) {
      on.onVideoPlayerDidError(ErrorCodes.APPLE_MUSIC_TOKEN_MISSING);
    }
    // Another playlist of the same source changes nothing here, so the video plays on undisturbed.
    if (chosen === musicSource) return;
    // Kept in a ref, because the progress of the newly loaded file may overwrite `now` before it
    // is needed.
    goesOnAt.current = now;
    setMusicSource(chosen);
    on.onVideoPlayerMusicSourceChanged(musicSource, chosen);
  };

  const hasOwnMusic = musicSource !== CLASS_MUSIC;
  return (
    <View style={[styles.screen, !isLying && { paddingTop: Math.max(30, top) + SPACING.M }]}>
      <Pressable
        tabIndex={-1}
        onPressIn={buttons.onVideoPressed}
        onPress={emptyFunc}
        style={isLying ? StyleSheet.absoluteFill : styles.video}
      >
        <VideoPlayer
          ref={player}
          uri={(hasOwnMusic && config.videoWithoutMusicURL) || config.videoURL}
          paused={isPaused || isStopped}
          mixWithOthers={hasOwnMusic}
          onLoad={(video) => {
            setDuration(video.duration);
            on.onLoad(video);
            // Seeks directly, not through `goTo`, which would still hold the place to the duration
            // of the last render. On the first load this is 0 and the video simply starts.
            if (goesOnAt.current > 0) player.current?.seek(goesOnAt.current);
            // Cleared so that a later load does not jump back to this place.
            goesOnAt.current = 0;
          }}
          onProgress={(seconds) => {
            setNow(seconds);
            on.onProgress(seconds);
          }}
          onPlayingChange={buttons.onPlayingChange}
          onLoadingChange={(isLoading) =>
            isLoading ? on.onVideoPlayerLoadingVideo() : on.onVideoPlayerReadyToPlay()
          }
          onEnd={on.onVideoPlayerVideoDidEnd}
          onError={() => on.onVideoPlayerDidError(ErrorCodes.VIDEO_FAIL)}
          style={styles.fill}
        />
      </Pressable>
      <Animated.View
        style={[isLying && styles.over, buttons.fading, !buttons.isShown && styles.asleep]}
      >
        <VideoControls
          now={now}
          duration={duration}
          isStopped={isStopped}
          onRewind={() => {
            goTo(now - STEP);
            on.onVideoPlayerDidRewind();
          }}
          onPlayOrPause={() => {
            setStopped(!isStopped);
            // `isStopped` still has its value from before the press, so true means that the video
            // now plays.
            if (isStopped) on.onVideoPlayerDidPlay();
            else on.onVideoPlayerDidPause();
          }}
          onFastForward={() => {
            goTo(now + STEP);
            on.onVideoPlayerDidFastForward();
          }}
        />
      </Animated.View>
      {!isLying && allowExternalMusicSource && (
        <Touchable onPress={() => sources.current?.show()} style={styles.music}>
          <AppText text={labels.changeMusicSource} color={White} weight={WEIGHT.SemiBold} />
        </Touchable>
      )}
      {!isLying && (
        <ScrollView contentContainerStyle={{ paddingBottom: bottom + SPACING.S }}>
          <VideoSections groups={config.groups} now={now} goTo={goTo} />
        </ScrollView>
      )}
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, buttons.fading]}>
        <CloseVideoButton
          isLight
          disabled={!buttons.isShown}
          onPress={on.onVideoPlayerCloseButtonPressed}
        />
      </Animated.View>
      {allowExternalMusicSource && (
        <MusicSources
          ref={sources}
          title={labels.changeMusicSource}
          playlists={playlists}
          onChoose={chooseMusic}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Midnight },
  video: { width: '100%', aspectRatio: 16 / 9, backgroundColor: 'black' },
  fill: { flex: 1 },
  over: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: 'rgba(0, 33, 53, 0.6)',
  },
  asleep: { pointerEvents: 'none' },
  music: {
    alignSelf: 'center',
    marginBottom: SPACING.S,
    paddingHorizontal: SPACING.S,
    paddingVertical: SPACING.Xxs,
    borderWidth: 1,
    borderColor: White,
    borderRadius: 24,
  },
});
