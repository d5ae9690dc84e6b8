import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CommunityTag } from '@/components/small/CommunityTag';
import { SPACING } from '@/design/theme';
import type { WorkoutTabTag } from '../api/workoutsTab';

type CategoryTagsTagProps = {
  tag: WorkoutTabTag;
  isSelected: boolean;
  activateTag: (id: string) => void;
  tagContainerStyle?: StyleProp<ViewStyle>;
};

export const CategoryTagsTag = ({
  tag: { id, name },
  isSelected,
  activateTag,
  tagContainerStyle,
}: CategoryTagsTagProps) => (
  <CommunityTag
    role="tab"
    testID={`categoryTagId-${id}`}
    tagText={name}
    selected={isSelected}
    onPress={() => activateTag(id)}
    style={[styles.chip, tagContainerStyle]}
  />
);

const styles = StyleSheet.create({
  chip: { paddingHorizontal: SPACING.Xxs, paddingVertical: SPACING.Xxxs },
});
