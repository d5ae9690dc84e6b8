/*
 * Draws one filter as a heading with a tag for each option. What is chosen is read from the
 * context, not held here; a press works out the new choice with pressOption and hands it to the
 * parent, and the tags change once the context does.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommunityTag } from '@/components/small/CommunityTag';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { type WorkoutFilter, WorkoutFilterContext } from '@/shell/contexts/WorkoutFilterContext';
import { pressOption } from './pressOption';

type WorkoutFilterGroupProps = {
  filter: WorkoutFilter;
  /**
   * Gets the full new choice for the key, not just the option pressed. With 'Mat' chosen in a
   * checkbox filter, a press on 'Ball' passes ['Mat', 'Ball'].
   */
  onFilterSelected: (key: string, options: string[]) => void;
};

export function WorkoutFilterGroup({ filter, onFilterSelected }: WorkoutFilterGroupProps) {
  const { key, name, options } = filter;
  // A filter that was never touched has no entry under its key, so an empty list stands in for it.
  const chosen = use(WorkoutFilterContext).selectedFilterGroups[key] ?? [];
  return (
    <View style={styles.group}>
      <AppText text={name} weight={WEIGHT.SemiBold} accessibilityRole="header" />
      <View style={styles.options}>
        {options.map((option) => (
          <CommunityTag
            key={option}
            tagText={option}
            selected={chosen.includes(option)}
            onPress={() => onFilterSelected(key, pressOption(filter, chosen, option))}
            style={styles.option}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Space between the tags comes from the gap of the wrapping row, which also spaces the wrapped
 * lines; the tags therefore have no right margin.
 */
const styles = StyleSheet.create({
  group: {
    gap: SPACING.Xxs,
    paddingHorizontal: SPACING.S,
    paddingVertical: SPACING.Xs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.Xxxs },
  option: { marginRight: 0, paddingVertical: SPACING.Xxxs },
});
