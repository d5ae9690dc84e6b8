import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RedoIcon } from '@/components/icons';
import type { ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { CloseVideoButton } from '@/components/small/CloseVideoButton';
import { ProgressBar } from '@/components/small/ProgressBar';
import { useHardwareBack } from '@/components/small/useHardwareBack';
import { VideoText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Format } from '@/helpers/durations';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { VideoPlayerHandle } from '@/platform/VideoPlayerProps';
import { CLASS_MUSIC, MusicSources } from './MusicSources';
import { ErrorCodes, findConfigError } from './playerErrors';
import { VideoSections } from './VideoSections';
import type { Playlists, VideoGroup } from './videoMetadata';

export type VideoConfig = {
  videoURL: string;
  videoWithoutMusicURL: string | null;
  groups: VideoGroup[];
};

type OnDemandVideoPlayerViewProps = {
  config: VideoConfig;
  /** She may hear music of her own with the version without music. */
  allowExternalMusicSource: boolean;
  labels: { changeMusicSource: string };
  playlists: Playlists;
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

/** A class on video with its parts below, each of which she can go to. */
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
  const player = useRef<VideoPlayerHandle>(null);
  const sources = useRef<ActionSheetHandle>(null);
  const [musicSource, setMusicSource] = useState<string>(CLASS_MUSIC);
  const [isStopped, setStopped] = useState(false);
  const [duration, setDuration] = useState(0);
  const [now, setNow] = useState(0);
  /** Where the other version of the video goes on. */
  const goesOnAt = useRef(0);
  useHardwareBack(on.onVideoPlayerCloseButtonPressed);

  const error = findConfigError(config, allowExternalMusicSource, labels);
  const report = useEffectEvent(on.onVideoPlayerDidError);
  useEffect(() => {
    if (error !== undefined) report(error);
  }, [error]);
  if (error !== undefined) return null;

  const goTo = (seconds: number) => {
    const place = Math.max(0, Math.min(seconds, duration));
    player.current?.seek(place);
    setNow(place);
  };
  const chooseMusic = (chosen: string) => {
    sources.current?.dismiss();
    if (chosen === 'appleMusic' && !appleMusicToken) {
      on.onVideoPlayerDidError(ErrorCodes.APPLE_MUSIC_TOKEN_MISSING);
    }
    if (chosen === musicSource) return;
    goesOnAt.current = now;
    setMusicSource(chosen);
    on.onVideoPlayerMusicSourceChanged(musicSource, chosen);
  };

  const hasOwnMusic = musicSource !== CLASS_MUSIC;
  return (
    <View style={[styles.screen, { paddingTop: Math.max(30, top) + SPACING.M }]}>
      <VideoPlayer
        ref={player}
        uri={(hasOwnMusic && config.videoWithoutMusicURL) || config.videoURL}
        paused={isPaused || isStopped}
        mixWithOthers={hasOwnMusic}
        onLoad={(video) => {
          setDuration(video.duration);
          on.onLoad(video);
          if (goesOnAt.current > 0) player.current?.seek(goesOnAt.current);
          goesOnAt.current = 0;
        }}
        onProgress={(seconds) => {
          setNow(seconds);
          on.onProgress(seconds);
        }}
        onLoadingChange={(isLoading) =>
          isLoading ? on.onVideoPlayerLoadingVideo() : on.onVideoPlayerReadyToPlay()
        }
        onEnd={on.onVideoPlayerVideoDidEnd}
        onError={() => on.onVideoPlayerDidError(ErrorCodes.VIDEO_FAIL)}
        style={styles.video}
      />
      <ProgressBar progress={duration > 0 ? now / duration : 0} />
      <View style={styles.times}>
        <AppText text={Format.timeForDisplay(now)} color={White} />
        <AppText text={Format.timeForDisplay(duration)} color={White} />
      </View>
      <View style={styles.buttons}>
        <Touchable
          aria-label={VideoText.REWIND}
          onPress={() => {
            goTo(now - STEP);
            on.onVideoPlayerDidRewind();
          }}
          style={[styles.step, styles.back]}
        >
          <RedoIcon width={32} height={32} fill={White} />
        </Touchable>
        <Touchable
          aria-label={iconLabel(isStopped ? ICON_TYPE.Play : ICON_TYPE.Pause)}
          onPress={() => {
            setStopped(!isStopped);
            if (isStopped) on.onVideoPlayerDidPlay();
            else on.onVideoPlayerDidPause();
          }}
          style={styles.play}
        >
          <SvgIcons
            type={isStopped ? ICON_TYPE.Play : ICON_TYPE.Pause}
            size={ICON_SIZE.M}
            fill={Midnight}
          />
        </Touchable>
        <Touchable
          aria-label={VideoText.FAST_FORWARD}
          onPress={() => {
            goTo(now + STEP);
            on.onVideoPlayerDidFastForward();
          }}
          style={styles.step}
        >
          <RedoIcon width={32} height={32} fill={White} />
        </Touchable>
      </View>
      {allowExternalMusicSource && (
        <Touchable onPress={() => sources.current?.show()} style={styles.music}>
          <AppText text={labels.changeMusicSource} color={White} weight={WEIGHT.SemiBold} />
        </Touchable>
      )}
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + SPACING.S }}>
        <VideoSections groups={config.groups} now={now} goTo={goTo} />
      </ScrollView>
      <CloseVideoButton isLight onPress={on.onVideoPlayerCloseButtonPressed} />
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
