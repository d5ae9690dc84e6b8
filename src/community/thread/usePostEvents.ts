import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import type { ForumPost } from '../state/ForumPost';

export type TrackPostEvent = (event: string, props?: EventProps) => void;

/** Tells analytics what she does with a post. `openedId` is its id as the page was given it. */
export function usePostEvents(
  openedId: number | string,
  { author, tag }: ForumPost,
): TrackPostEvent {
  'use memo'; // The compiler leaves out what calls no other hook, and the rows need the same function each time.
  return (event, props) =>
    Analytics.track(event, {
      PostId: openedId,
      Author: author?.id,
      'Forum Author': author?.username,
      Tag: tag,
      ...props,
    });
}
