import { Errors } from '@/constants/texts';
import type { ContentSection } from '@/content/types';
import { present } from '@/helpers/lists';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import {
  fetchWorkoutTabV2Categories,
  fetchWorkoutTabV2Category,
  fetchWorkoutTabV2Tag,
  type WorkoutTabCategory,
  type WorkoutTabTag,
} from '../api/workoutsTab';

export type WorkoutsTab = {
  categories: readonly WorkoutTabCategory[];
  /** On show, with its tags. */
  category?: WorkoutTabCategory;
  /** Whose sections are on show; without one those of the category. */
  tag?: WorkoutTabTag;
  /** What is on its way. */
  isLoadingCategories?: boolean;
  loadingCategory?: string;
  loadingTag?: string;
  /** The tag that the category should have begun with. */
  missingTag?: string;
};

export const closedTab: WorkoutsTab = { categories: [], isLoadingCategories: true };

/** The one to begin with. */
const firstOf = <Item extends { isDefault?: boolean | null }>(items?: readonly Item[] | null) =>
  present(items).find(({ isDefault }) => isDefault) ?? present(items)[0];

export type TabContent = 'loading' | 'failed' | readonly ContentSection[];

/** What stands under the chips. */
export function contentOf(tab: WorkoutsTab): TabContent {
  const { category, tag, missingTag } = tab;
  if (tab.isLoadingCategories || tab.loadingCategory || tab.loadingTag) return 'loading';
  const sections = present((tag ?? category)?.sections);
  const lacksTag = missingTag && !tag && !sections.length;
  return !category || lacksTag ? 'failed' : sections;
}

const logView = (names: { tab_name: string; sub_tab_name?: string }) =>
  TrackingServices.Mparticle.logScreenEvent('Workouts', names);

/** Opens the categories and tags of the workouts tab, and tells `show` of each change. */
export function openWorkoutsTab(show: (tab: WorkoutsTab) => void) {
  let tab = closedTab;
  const loadedTags = new Map<string, WorkoutTabTag>();
  const change = (changes: Partial<WorkoutsTab>) => {
    tab = { ...tab, ...changes };
    show(tab);
  };

  async function loadCategories() {
    change({ isLoadingCategories: true });
    change({ categories: await fetchWorkoutTabV2Categories(), isLoadingCategories: false });
    const first = firstOf(tab.categories);
    if (first) openCategory(first.id);
  }

  async function openCategory(id: string, isPressed = false) {
    if (tab.loadingCategory) return;
    change({ loadingCategory: id });
    const category = await fetchWorkoutTabV2Category(id);
    if (!category) {
      change({ loadingCategory: undefined });
      if (isPressed) alert(Errors.ERROR, Errors.GENERIC);
      return;
    }

    // It takes the place of the former one whole, and of a tag that is still on its way.
    change({
      category,
      tag: undefined,
      missingTag: undefined,
      loadingCategory: undefined,
      loadingTag: undefined,
    });
    const first = firstOf(category.tags);
    if (first) openTag(first.id);
    if (isPressed) logView({ tab_name: category.name, sub_tab_name: first?.name });
  }

  async function openTag(id: string, isPressed = false) {
    if (tab.loadingTag) return;
    change({ loadingTag: id });
    const tag = loadedTags.get(id) ?? (await fetchWorkoutTabV2Tag(id));
    if (tag) loadedTags.set(id, tag);
    if (tab.loadingTag !== id) return;

    // Whoever is on her way to another category hears nothing of it.
    const isAwaited = !tab.loadingCategory;
    if (tag) {
      change({ tag, missingTag: undefined, loadingTag: undefined });
      if (isAwaited) logView({ tab_name: tab.category?.name ?? '', sub_tab_name: tag.name });
    } else {
      change({ missingTag: id, loadingTag: undefined });
      Analytics.trackError('FAILED_TO_LOAD_ACTIVE_TAG', { tagId: id });
      if (isPressed && isAwaited) alert(Errors.ERROR, Errors.GENERIC);
    }
  }

  return {
    loadCategories,
    openCategory,
    openTag,
    /** Asks again for what leaves the tab empty. */
    reload() {
      const first = firstOf(tab.categories);
      if (!first) loadCategories();
      else if (!tab.category) openCategory(first.id);
      else if (tab.missingTag) openTag(tab.missingTag);
    },
  };
}
