import { ScrollView, StyleSheet } from 'react-native';
import { CommunityTag } from '@/components/small/CommunityTag';
import { SPACING } from '@/design/theme';

export type MealTag = { timeSlot: string; name?: string };

type TagListProps = {
  nutritionTags: readonly MealTag[];
  isSelected: (tag: MealTag) => boolean;
  onTagPressed: (tag: MealTag) => void;
};

/** What a search for meals can be limited to. */
export const TagList = ({ nutritionTags, isSelected, onTagPressed }: TagListProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.tags}
  >
    {nutritionTags.map((tag) => (
      <CommunityTag
        key={tag.timeSlot}
        testID={tag.name}
        tagText={tag.name ?? ''}
        selected={isSelected(tag)}
        onPress={() => onTagPressed(tag)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  tags: { paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxs },
});
