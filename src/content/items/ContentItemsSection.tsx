import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import type { CONTENT_ITEMS_SECTION_APPEARANCE } from '@/constants/contentModel';
import { present } from '@/helpers/lists';
import { lookUp } from '@/helpers/lookUp';
import { addMealToFavourite } from '@/nutrition/state/nutrition';
import { useTrainers } from '@/programs/state/useTrainers';
import type { RootState } from '@/store/store';
import type { SectionFrame } from '../sections/SectionWrapper';
import { TitledSection } from '../sections/TitledSection';
import { type ContentSection, isMealItem } from '../types';
import { APPEARANCES } from './appearances';
import { convertSanityItemToGenericSectionItem } from './convertSanityItemToGenericSectionItem';
import { ItemLazyLoad } from './ItemLazyLoad';
import type { LoadList } from './useNamedRecord';

type ContentItemsSectionProps = {
  section: ContentSection;
  frame: SectionFrame;
  fromSearchScreen?: boolean;
  loadList: LoadList;
};

/**
 * Workouts, programs, meals and whatever else editors put together, in the look that they chose. What no longer exists
 * leaves no gap, and the last of them takes the heading along.
 */
export function ContentItemsSection({
  section,
  frame,
  fromSearchScreen,
  loadList,
}: ContentItemsSectionProps) {
  const { navigation } = frame;
  const trainers = useTrainers();
  const [gone, setGone] = useState<string[]>([]);
  useFavouritesAmong(section);

  const appearance = section.appearance as CONTENT_ITEMS_SECTION_APPEARANCE;
  const look = lookUp(APPEARANCES, appearance);
  if (!look) return null;

  const items = present(section.items)
    .filter((item) => item.isEnabled || isMealItem(item))
    .flatMap((content, place) => {
      const item = convertSanityItemToGenericSectionItem(
        content,
        appearance,
        navigation,
        trainers,
        fromSearchScreen,
      );
      if (!item) return [];
      const name = 'lazyLoad' in item ? `${item.lazyLoad.type} ${item.lazyLoad.id}` : '';
      if (gone.includes(name)) return [];
      return 'lazyLoad' in item ? (
        <ItemLazyLoad
          // biome-ignore lint/suspicious/noArrayIndexKey: an item may stand there twice
          key={place}
          item={item}
          appearance={appearance}
          navigation={navigation}
          fromSearchScreen={fromSearchScreen}
          loadList={loadList}
          onGone={() => setGone((others) => [...others, name])}
        />
      ) : (
        <look.View
          // biome-ignore lint/suspicious/noArrayIndexKey: an item may stand there twice
          key={place}
          item={item}
          originalItem={isMealItem(content) ? undefined : content.djangoItem}
        />
      );
    });
  if (items.length === 0 && gone.length > 0) return null;
  return (
    <TitledSection section={section} frame={frame}>
      <look.Layout items={items} />
    </TitledSection>
  );
}

/** Tells the store of the section's favourite meals, as long as it does not know all of hers. */
function useFavouritesAmong({ items }: ContentSection) {
  const store = useStore<RootState>();
  const tell = useEffectEvent(() => {
    for (const item of present(items)) {
      if (!isMealItem(item) || !item.calorieRange || !item.isFavourite) continue;
      // Read for each meal: the one before it, here or in another section, may be the same.
      const { allFavouriteMealsFetched, favouriteMeals } = store.getState().nutrition;
      const isKnown = favouriteMeals?.some(({ id }) => id === item.id);
      if (!allFavouriteMealsFetched && !isKnown) store.dispatch(addMealToFavourite(item));
    }
  });
  useEffect(() => tell(), []);
}
