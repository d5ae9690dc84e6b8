/*
 * Loads the content cards of the messaging service into the store and works out what a row shows
 * for them. Loading drops repeated ids and sorts the rest before a single dispatch. The display
 * helpers only compute: they take a card with the optional record it points to. Impressions,
 * clicks and dismissals go back to the service by card id.
 */
import { CONTENT_CARD_TYPE } from '@/constants/contentModel';
import {
  getTrainerFullName,
  getTrainerNamesForProgram,
  type TrainerName,
} from '@/helpers/trainers';
import { feUnitTypeFormat } from '@/helpers/units';
import type { ContentCard } from '@/platform/contentCard';
import { messagingService } from '@/platform/messagingService';
import { saveContentCardData } from '@/store/general';
import type { AppDispatch } from '@/store/store';

export type { ContentCard };

/** What a card may show of the workout, meal, program or challenge it points to. */
export type CardRecord = {
  id: number | string;
  name?: string;
  image?: string | null;
  /** A meal's picture. */
  imageUrl?: string | null;
  trainer?: TrainerName | null;
  trainers?: readonly TrainerName[] | null;
  difficulty?: string | null;
};

/** A card ready to show; some need no record. */
export type AppContentCardData = { contentCard: ContentCard; extraData?: CardRecord };

/** Stores the member's cards. Those that are there stay when the service does not answer. */
export const getContentCards = () => async (dispatch: AppDispatch) => {
  try {
    // An empty answer is still an answer: it replaces the stored cards with none.
    dispatch(saveContentCardData(inOrder(await messagingService.getContentCards())));
  } catch {
    // The service tells again when there are cards.
  }
};

export function inOrder(cards: ContentCard[]) {
  const byId = new Map<string, ContentCard>();
  for (const card of cards) {
    // The first card with an id wins; a later one is dropped even if its extras differ.
    if (!byId.has(card.id)) byId.set(card.id, card);
  }
  // Orders are texts, so they are parsed first: 9 goes before 10, where a comparison of texts
  // would put 10 first. A pair with an order missing counts as equal.
  return [...byId.values()].sort(({ extras: one }, { extras: other }) =>
    one.order && other.order
      ? Number.parseInt(one.order, 10) - Number.parseInt(other.order, 10)
      : 0,
  );
}

export const logContentCardImpression = ({ id }: ContentCard) =>
  messagingService.logContentCardImpression(id);
export const logContentCardClicked = ({ id }: ContentCard) =>
  messagingService.logContentCardClicked(id);
export const logBrazeCardDismissed = (id: string) => messagingService.logContentCardDismissed(id);

export const isBannerUiContentCard = (layout?: string | null) =>
  layout === CONTENT_CARD_TYPE.Banner || layout === CONTENT_CARD_TYPE.DetailedSquareBanner;

export function getTrainerNamesFromAppContentCardData({ extraData }: AppContentCardData) {
  const trainers = extraData?.trainers ?? [];
  // A single entry in the list goes before the record's own trainer, which serves when the list is
  // empty or null.
  return trainers.length > 1
    ? getTrainerNamesForProgram(trainers)
    : getTrainerFullName(trainers[0] ?? extraData?.trainer);
}

export function getDataToDisplayTopPickListItem({ contentCard, extraData }: AppContentCardData) {
  if (!extraData) {
    const { title, subtitle } = contentCard.extras;
    return { image: contentCard.image, title, subTitle: subtitle };
  }
  const { image, imageUrl, name, trainer } = extraData;
  const difficulty = feUnitTypeFormat(extraData.difficulty);
  // Missing parts fall out before the join, so no separator is left over.
  return {
    image: image ?? imageUrl,
    title: name,
    subTitle: [trainer?.first_name && `With ${trainer.first_name}`, difficulty]
      .filter(Boolean)
      .join(' | '),
  };
}
