import { backgrounds } from './fragments/backgrounds';
import { borders } from './fragments/borders';
import { buttons } from './fragments/buttons';
import { calendar } from './fragments/calendar';
import { cards } from './fragments/cards';
import { forms } from './fragments/forms';
import { heroes } from './fragments/heroes';
import { iconButtons } from './fragments/iconButtons';
import { images } from './fragments/images';
import { inputs } from './fragments/inputs';
import { layout } from './fragments/layout';
import { lists } from './fragments/lists';
import { modals } from './fragments/modals';
import { navigation } from './fragments/navigation';
import { page } from './fragments/page';
import { panels } from './fragments/panels';
import { progress } from './fragments/progress';
import { screens } from './fragments/screens';
import { shadows } from './fragments/shadows';
import { shapes } from './fragments/shapes';
import { spacing } from './fragments/spacing';
import { tabs } from './fragments/tabs';
import { text } from './fragments/text';
import { titles } from './fragments/titles';
import { typography } from './fragments/typography';
import { madeWhenUsed } from './madeWhenUsed';
import { mergeStyles } from './mergeStyles';

/**
 * The named styles of the older kit and its screens. A later fragment refines what an earlier one holds.
 * What every start draws takes its fragment alone, because a browser needs a moment to read them all.
 */
export const Styles = madeWhenUsed(
  mergeStyles(
    page,
    layout,
    spacing,
    backgrounds,
    borders,
    shadows,
    typography,
    buttons,
    iconButtons,
    text,
    titles,
    forms,
    inputs,
    lists,
    cards,
    panels,
    images,
    shapes,
    heroes,
    navigation,
    tabs,
    modals,
    progress,
    calendar,
    screens,
  ),
);
