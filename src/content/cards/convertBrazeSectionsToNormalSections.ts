/*
 * Fills the places kept on a page with sections built from content cards. For an enabled place the
 * first card with the same location is taken, its `type` picks a builder, and the builder turns
 * the flat texts into a section or returns null. Sections that are no such place, are switched off
 * or have no card pass through as the same objects. An error in one builder is reported and leaves
 * that place null, while the others are still converted. The result keeps the order and the number
 * of the sections.
 */
import {
  CONTENT_ITEM_TYPE,
  type CONTENT_ITEMS_SECTION_APPEARANCE,
  type CONTENT_LIST_ITEM_TYPE,
  CUSTOM_ITEM_SUBTYPE,
  WORKOUT_TAB_V2_SECTION_TYPE as SectionType,
  VIEW_ALL_ACTION_TYPE as Type,
} from '@/constants/contentModel';
import { ContentText } from '@/constants/texts/contentText';
import { lookUp } from '@/helpers/lookUp';
import { getTrainerFullName } from '@/helpers/trainers';
import type { ContentCard } from '@/platform/contentCard';
import type { Trainer } from '@/programs/types';
import { Analytics } from '@/services/analytics/Analytics';
import type { ClickAction, ContentItem, ContentSection, SectionTrainer } from '../types';

// A card brings a whole section in its extras, which are all texts. Lists are numbered from 1.

type Extras = ContentCard['extras'];
/**
 * Null means that the card has nothing to fill a section with. Only `withTrainers` looks at the
 * trainers.
 */
type Build = (extras: Extras, trainers: readonly Trainer[]) => ContentSection | null;

/**
 * Takes the digits at the start: '7' gives 7, and a text that starts with no number gives NaN,
 * which equals no id.
 */
const wholeNumber = (text: string) => Number.parseInt(text, 10);

/** Where each type of action has its argument. */
const ARGUMENTS: Partial<Record<string, (argument: string) => ClickAction>> = {
  [Type.ContentScreen]: (contentScreenId) => ({ contentScreenId }),
  [Type.CustomHtmlView]: (customHtmlTemplateId) => ({ customHtmlTemplateId }),
  [Type.ExternalLink]: (externalLink) => ({ externalLink }),
  // Programs, trainers and workouts are named by number, so these texts are converted; the other
  // arguments stay texts.
  [Type.ProgramScreen]: (id) => ({ programId: wholeNumber(id) }),
  [Type.TrainerScreen]: (id) => ({ trainerId: wholeNumber(id) }),
  [Type.WorkoutScreen]: (id) => ({ workoutId: wholeNumber(id) }),
  [Type.MealsByTimeSlot]: (timeSlot) => ({ timeSlot }),
  [Type.MealsByDietType]: (dietTypeId) => ({ dietTypeId }),
};

/**
 * An empty argument, or a type without an entry above, adds nothing, and the action is then the
 * type alone. 'actions-open-program-screen' with '7' gives that type and `programId: 7`.
 */
const clickAction = (type = '', argument = ''): ClickAction => ({
  type: type as Type,
  ...(argument && lookUp(ARGUMENTS, type)?.(argument)),
});

/** Reads 1, 2, 3 … until there is nothing for a number. */
function numbered<Entry>(read: (place: number) => Entry | undefined) {
  const entries: Entry[] = [];
  for (let place = 1; ; place++) {
    const entry = read(place);
    // Only undefined ends the list. Null is kept as an entry, and `withTrainers` depends on that.
    if (entry === undefined) return entries;
    entries.push(entry);
  }
}

/**
 * The part that all list sections share. `showViewAll` is compared with the text 'true', because
 * even the text 'false' would count as true. An empty label gets the default one, just like a
 * missing label.
 */
const titled = ({ title, subtitle, type, ...extras }: Extras, action: ClickAction) => ({
  isEnabled: true,
  title,
  subtitle,
  type: type as SectionType,
  viewAll: {
    isEnabled: extras.showViewAll === 'true',
    clickAction: action,
    label: extras.viewAllLabel || ContentText.VIEW_ALL,
  },
});

/**
 * Keeps every extra as the text it is. `isEnabled` comes last, so that it replaces a text of the
 * same name.
 */
const copied: Build = (extras) => ({ ...(extras as ContentSection), isEnabled: true });

const withPrograms: Build = (extras) => {
  const programs = numbered((place) => {
    const id = extras[`programId${place}`];
    return id ? { programId: wholeNumber(id) } : undefined;
  });
  return programs.length ? { ...titled(extras, { type: Type.ProgramsView }), programs } : null;
};

const withTrainers: Build = (extras, known) => {
  // Has three outcomes: undefined when there is no id, which ends the list; null for a trainer who
  // is not known, which the filter below removes; otherwise the entry. With '99' unknown and '3'
  // known, one trainer is left.
  const trainers = numbered((place): SectionTrainer | null | undefined => {
    const wanted = extras[`trainerId${place}`];
    if (!wanted) return undefined;
    const trainer = known.find(({ id }) => id === wholeNumber(wanted));
    return trainer
      ? {
          isEnabled: true,
          id: trainer.id,
          imageUrl: extras[`trainerImageUrl${place}`] || trainer.image_profile,
          title: getTrainerFullName(trainer),
          subtitle:
            extras[`trainerSubtitle${place}`] || trainer.program_information?.program_description,
          clickAction: clickAction(Type.TrainerScreen, wanted),
        }
      : null;
  }).filter((trainer) => trainer !== null);
  return trainers.length ? { ...titled(extras, { type: Type.AllTrainers }), trainers } : null;
};

const withItems: Build = (extras) => {
  const items = numbered((place): ContentItem | undefined => {
    const own = (name: string) => extras[`items${name}${place}`];
    const [title, imageUrl, action] = [own('Title'), own('ImageUrl'), own('ClickActionType')];
    // All three are needed together. If one is missing, the type and id under the same number are
    // tried; without those the list ends here, even if later numbers are filled.
    if (title && imageUrl && action) {
      return {
        isEnabled: true,
        type: CONTENT_ITEM_TYPE.CustomItem,
        customItemType: CUSTOM_ITEM_SUBTYPE.SanityItem,
        title,
        subtitle: own('Subtitle'),
        imageUrl,
        clickAction: clickAction(action, own('ClickActionArgument')),
      };
    }
    const [kind, id] = [own('Type'), own('Id')];
    if (!kind || !id) return undefined;
    return {
      isEnabled: true,
      type: CONTENT_ITEM_TYPE.DjangoItem,
      djangoItem: { djangoItemId: id, djangoItemType: kind as CONTENT_LIST_ITEM_TYPE },
    };
  });
  if (items.length === 0) return null;
  // Programs and trainers have a fixed action for their link; here the card names it.
  const { viewAllClickActionType, viewAllClickActionArgument, appearance } = extras;
  return {
    ...titled(extras, clickAction(viewAllClickActionType, viewAllClickActionArgument)),
    appearance: appearance as CONTENT_ITEMS_SECTION_APPEARANCE,
    items,
  };
};

const BUILDERS: Partial<Record<string, Build>> = {
  [SectionType.ReferAFriend]: copied,
  [SectionType.VideoBlock]: copied,
  // The card holds the type and the argument of the action as two separate texts, so the action is
  // put together here on top of the copy.
  [SectionType.SingleItemBlock]: (extras, trainers) => ({
    ...copied(extras, trainers),
    clickAction: clickAction(extras.clickActionType, extras.clickActionArgument),
  }),
  [SectionType.Programs]: withPrograms,
  [SectionType.Trainers]: withTrainers,
  [SectionType.ContentItems]: withItems,
};

/**
 * The sections of a page, with what content cards bring in the places that are kept for them. A place is null when its
 * card makes no section.
 */
export const convertBrazeSectionsToNormalSections = (
  sections: readonly ContentSection[],
  cards: readonly ContentCard[],
  trainers: readonly Trainer[],
) =>
  sections.map((section) => {
    if (section.type !== SectionType.Braze || !section.isEnabled) return section;
    const card = cards.find(({ extras }) => extras.location === section.location);
    if (!card) return section;
    try {
      // A type without a builder gives null, the same as a builder that finds nothing.
      return lookUp(BUILDERS, card.extras.type)?.(card.extras, trainers) ?? null;
    } catch (error) {
      Analytics.trackError('BRAZE_SECTION_SETUP_ISSUE', { ...card.extras, error });
      return null;
    }
  });
