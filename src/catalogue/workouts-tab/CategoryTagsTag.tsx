import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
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
  <Touchable
    testID={`categoryTagId-${id}`}
    aria-selected={isSelected}
    role="tab"
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={() => activateTag(id)}
    style={[styles.chip, isSelected && styles.selected, tagContainerStyle]}
  >
    <AppText
      text={name}
      uppercase
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      letterSpacing={LETTER_SPACING.Low}
      color={isSelected ? PrimaryColour.White : SecondaryColour.NightDark}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: SPACING.Xxs,
    paddingVertical: SPACING.Xxxs,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 6,
    borderColor: SecondaryColour.NightDark,
    backgroundColor: PrimaryColour.White,
  },
  selected: { backgroundColor: SecondaryColour.NightDark },
});
