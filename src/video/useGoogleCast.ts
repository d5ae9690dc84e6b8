import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { RemoteMediaClient } from 'react-native-google-cast';
import { Errors, VideoText } from '@/constants/texts';
import { readHtml } from '@/design/legacy/html/readHtml';
import { emptyFunc } from '@/helpers/functions';
import { alert } from '@/platform/alert';
import { CastContext, useRemoteMediaClient } from '@/platform/googleCast';
import type { VideoPlayerHandle } from '@/platform/VideoPlayerProps';
import type { FullScreenVideoParams } from './FullScreenVideo';
import type { VideoWorkout } from './useVideoWorkout';

/**
 * Lets her see a workout on a Google Cast device, which ends it as the phone would. Tells whether it plays there; the
 * phone's `player` then waits, and goes on from there when she takes the workout back.
 */
export function useGoogleCast(
  params: FullScreenVideoParams,
  video: VideoWorkout,
  player: RefObject<VideoPlayerHandle | null>,
  isPaused: boolean,
) {
  const mayCast = !!params.onDemandWorkout && video.stage !== 'over';
  // A connection that comes back is still the same session: the video goes on where it is.
  const client = useRemoteMediaClient({ ignoreSessionUpdatesInBackground: true });
  const [isCasting, setCasting] = useState(false);

  useEffect(() => {
    if (!mayCast) return;
    const sessions = CastContext?.getSessionManager();
    const failing = sessions?.onSessionStartFailed((_session, error) => tellFailure(error));
    return () => {
      failing?.remove();
      sessions?.endCurrentSession(true);
    };
  }, [mayCast]);

  const load = useEffectEvent((device: RemoteMediaClient) =>
    device.loadMedia(castMedia(params, video.getVideoProgressTime())),
  );
  const onStart = useEffectEvent(() => {
    setCasting(true);
    CastContext?.showExpandedControls();
  });
  // Until it plays, the device tells of what it played before.
  const onProgress = useEffectEvent((seconds: number | null) => {
    if (isCasting && seconds !== null) video.onProgress(seconds);
  });
  const onEnd = useEffectEvent(() => {
    if (isCasting) video.end();
  });
  const takeBack = useEffectEvent(() => {
    if (isCasting) player.current?.seek(video.getVideoProgressTime());
    setCasting(false);
  });
  useEffect(() => {
    if (!client || !mayCast) return;
    let isGone = false;
    load(client).catch(({ message }: Error) => {
      if (!isGone) tellFailure(message);
    });
    const listeners = [
      client.onMediaPlaybackStarted(() => onStart()),
      client.onMediaProgressUpdated((seconds) => onProgress(seconds)),
      client.onMediaPlaybackEnded(() => onEnd()),
    ];
    return () => {
      isGone = true;
      for (const listener of listeners) listener.remove();
      takeBack();
    };
  }, [client, mayCast]);

  useEffect(() => {
    if (!client || !isCasting) return;
    const answer = isPaused ? client.pause() : client.play();
    // The session may have ended meanwhile.
    answer.catch(emptyFunc);
  }, [client, isCasting, isPaused]);

  return isCasting;
}

const tellFailure = (error: string) => alert(Errors.ERROR, VideoText.castFailed(error));

const castMedia = ({ uri, onDemandWorkout }: FullScreenVideoParams, startTime: number) => ({
  mediaInfo: {
    contentUrl: uri,
    contentType: 'video/mp4',
    metadata: {
      type: 'generic' as const,
      images: [{ url: onDemandWorkout?.image ?? '' }],
      title: onDemandWorkout?.name,
      subtitle: plainText(onDemandWorkout?.description ?? ''),
    },
  },
  startTime,
});

const plainText = (html: string) =>
  readHtml(html)
    .map((block) => (block.kind === 'text' ? block.runs.map(({ text }) => text).join('') : ''))
    .filter(Boolean)
    .join(' ');
