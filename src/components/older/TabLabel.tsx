/*
 * Draws a tab's title in large bold text, blue while the tab is focused and gray otherwise, with
 * no state of its own.
 */
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';

type TabLabelProps = { route: { title: string }; focused: boolean };

/** For the `renderLabel` of tabs. */
export const TabLabel = ({ route, focused }: TabLabelProps) => (
  <AppText
    text={route.title}
    fontSize={FONT_SIZE.L}
    weight={WEIGHT.Bold}
    color={focused ? PrimaryColour.ActiveBlue : GraysColour.GrayMedium}
  />
);
