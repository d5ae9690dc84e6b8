import { GUIDE_WEEK_NOTE_LABEL } from '@/constants/contentModel';
import { ImmutableText } from '@/constants/texts';
import type { GuideNote } from '../api/guideNote';

type Place = {
  /** Of the how-to page; missing on the note's own page. */
  orderPosition?: number;
  headerImage?: string | null;
  title?: string | null;
  weekNumber?: number;
};

/** What a page of a training note shows. It may still be on its way. */
export function notePage(
  note: GuideNote | undefined,
  { orderPosition, headerImage, title, weekNumber }: Place,
) {
  const isMain = orderPosition === undefined;
  const howTo = isMain ? undefined : note?.howTos?.[orderPosition];
  const page = isMain ? note : howTo;
  return {
    header: {
      image: page?.imageUrl || headerImage,
      title: page?.title || GUIDE_WEEK_NOTE_LABEL.DefaultTitle,
      videoUrl: page?.videoUrl,
    },
    body: {
      html: page?.content,
      title: isMain ? title : howTo?.subtitle,
      subtitle:
        isMain && weekNumber !== undefined ? `${ImmutableText.WEEK} ${weekNumber}` : undefined,
    },
  };
}

/** The how-to page that follows; null after the last one, undefined for a note without such pages. */
export function nextHowTo({ howTos }: GuideNote = {}, orderPosition = -1) {
  if (!howTos?.length) return undefined;
  return orderPosition < howTos.length - 1 ? orderPosition + 1 : null;
}
