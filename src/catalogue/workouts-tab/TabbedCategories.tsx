import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { WorkoutTabCategory } from '../api/workoutsTab';

type TabbedCategoriesProps = {
  categories: readonly WorkoutTabCategory[];
  activeCategoryId?: string | null;
  activateCategory: (id: string, isPressed: boolean) => void;
};

/** The categories of the workouts tab, side by side. */
export const TabbedCategories = ({
  categories,
  activeCategoryId,
  activateCategory,
}: TabbedCategoriesProps) => (
  <View role="tablist" style={styles.row}>
    {categories.map(({ id, name }) => {
      const isActive = id === activeCategoryId;
      return (
        <Touchable
          key={id}
          role="tab"
          aria-selected={isActive}
          onPress={() => activateCategory(id, true)}
          style={styles.category}
        >
          <AppText
            text={name}
            numberOfLines={1}
            adjustsFontSizeToFit
            textAlign="center"
            fontSize={FONT_SIZE.H3}
            weight={WEIGHT.SemiBold}
            color={isActive ? PrimaryColour.ActiveBlue : GraysColour.Gray}
          />
          <View style={[styles.line, isActive && styles.active]} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: SPACING.Xxxs },
  category: { flex: 1, gap: SPACING.Xxxs, paddingTop: SPACING.Xxs },
  line: { height: 4, marginHorizontal: SPACING.Xxxs, borderRadius: 2 },
  active: { backgroundColor: PrimaryColour.ActiveBlue },
});
