import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { TabLabel } from '@/components/older/TabLabel';
import { TabBar } from '@/design/tabs/TabBar';
import { PrimaryColour } from '@/design/theme';

export const NUTRITION_MEAL_TABS_NAMES = {
  Ingredients: 'Ingredients',
  Methods: 'Methods',
} as const;

const routes = Object.values(NUTRITION_MEAL_TABS_NAMES).map((title) => ({ key: title, title }));

type RecipeTabsProps = {
  ingredients: ReactNode;
  methods: ReactNode;
  /** Gets the title of the tab that shows now. */
  onTabChange?: (title: string) => void;
};

/** What goes into a recipe, and how it is made. Both are as long as they need to be: the page around them scrolls. */
export function RecipeTabs({ ingredients, methods, onTabChange }: RecipeTabsProps) {
  const [index, setIndex] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(position, { toValue: index, duration: 200, useNativeDriver: false }).start();
  }, [position, index]);

  return (
    <View>
      <TabBar
        navigationState={{ index, routes }}
        position={position}
        onIndexChange={(chosen) => {
          if (chosen === index) return;
          onTabChange?.(routes[chosen]?.title ?? '');
          setIndex(chosen);
        }}
        renderLabel={TabLabel}
        indicatorStyle={styles.line}
      />
      {[ingredients, methods].map((scene, place) => (
        // Each keeps what she has chosen in it while the other shows.
        <View key={routes[place]?.key} style={place !== index && styles.hidden}>
          {scene}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { backgroundColor: PrimaryColour.ActiveBlue },
  hidden: { display: 'none' },
});
