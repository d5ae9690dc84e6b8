import { useEffect, useEffectEvent, useState } from 'react';
import type { RemoteMediaClient } from 'react-native-google-cast';
import { Errors, VideoText } from '@/constants/texts';
import { readHtml } from '@/design/legacy/html/readHtml';
import { alert } from '@/platform/alert';
import { CastContext, useRemoteMediaClient } from '@/platform/googleCast';
import type { FullScreenVideoParams } from './FullScreenVideo';
import type { VideoWorkout } from './useVideoWorkout';

/** Lets her see a workout on a Google Cast device, which ends it as the phone would. */
export function useGoogleCast(params: FullScreenVideoParams, video: VideoWorkout) {
  const isWorkout = !!params.onDemandWorkout;
  // A connection that comes back is still the same session: the video goes on where it is.
  const client = useRemoteMediaClient({ ignoreSessionUpdatesInBackground: true });
  const [isCasting, setCasting] = useState(false);

  useEffect(() => {
    if (!isWorkout) return;
    const sessions = CastContext?.getSessionManager();
    const failing = sessions?.onSessionStartFailed((_session, error) => tellFailure(error));
    return () => {
      failing?.remove();
      sessions?.endCurrentSession(true);
    };
  }, [isWorkout]);

  const load = useEffectEvent((device: RemoteMediaClient) =>
    device
      .loadMedia(castMedia(params, video.getVideoProgressTime()))
      .catch(({ message }: Error) => tellFailure(message)),
  );
  const onStart = useEffectEvent(() => {
    setCasting(true);
    CastContext?.showExpandedControls();
  });
  const onEnd = useEffectEvent(video.end);
  useEffect(() => {
    if (!client || !isWorkout) return;
    load(client);
    // The device also tells of what it played before.
    let isStarted = false;
    const listeners = [
      client.onMediaPlaybackStarted(() => {
        isStarted = true;
        onStart();
      }),
      client.onMediaPlaybackEnded(() => isStarted && onEnd()),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [client, isWorkout]);

  return { isCasting, setCasting };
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
    .flatMap((block) => (block.kind === 'text' ? block.runs : []))
    .map(({ text }) => text)
    .join(' ');
