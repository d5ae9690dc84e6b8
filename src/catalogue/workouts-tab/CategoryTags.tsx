import { ScrollView, StyleSheet } from 'react-native';
import { SPACING } from '@/design/theme';
import type { WorkoutTabTag } from '../api/workoutsTab';
import { CategoryTagsTag } from './CategoryTagsTag';

type CategoryTagsProps = {
  tags: readonly WorkoutTabTag[];
  activeTag?: Pick<WorkoutTabTag, 'id'>;
  activateTag: (id: string) => void;
};

/** The chips of a category. */
export const CategoryTags = ({ tags, activeTag, activateTag }: CategoryTagsProps) => (
  <ScrollView
    testID="workoutCategoryTags"
    role="tablist"
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.tags}
  >
    {tags.map((tag, place) => (
      <CategoryTagsTag
        key={tag.id}
        tag={tag}
        isSelected={tag.id === activeTag?.id}
        activateTag={activateTag}
        tagContainerStyle={place === tags.length - 1 ? styles.last : styles.tag}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  tags: { paddingLeft: SPACING.S, paddingTop: SPACING.S, paddingBottom: SPACING.M },
  tag: { marginRight: SPACING.Xxxs },
  last: { marginRight: SPACING.S },
});
