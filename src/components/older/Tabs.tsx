/*
 * Wraps the legacy tabs, passes their props through and adds a border and indicator colour from
 * the current theme.
 */
import { Tabs as PlainTabs, type TabRoute, type TabsProps } from '@/design/legacy/Tabs';
import { Styles } from '@/design/styles';
import { useTheme } from '@/design/theme';

export type { TabRoute, TabsProps };

/** The older tabs in the colours of the theme. */
export function Tabs<Route extends TabRoute>({
  tabBarStyle,
  indicatorStyle,
  ...props
}: TabsProps<Route>) {
  const { Primary, Grays } = useTheme().COLOUR;
  // The caller's styles stand last in both arrays, so they win over the theme.
  return (
    <PlainTabs
      {...props}
      tabBarStyle={[Styles.tabPrimary, { borderColor: Grays.LighterGray }, tabBarStyle]}
      indicatorStyle={[{ backgroundColor: Primary.ActiveBlue }, indicatorStyle]}
    />
  );
}
