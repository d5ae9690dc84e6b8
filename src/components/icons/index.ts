/*
 * Gathers single icons: `lineIcon` strokes an open path, `standaloneIcon` gets closed outlines.
 * The two sizes given to `lineIcon` are also the box for the path's coordinates, so they change
 * only together with the path; a caller scales an icon by its `width` and `height` instead.
 */
import { standaloneIcon } from '@/design/icons';
import { lineIcon } from './lineIcon';

export { MoreActionsIcon } from './MoreActionsIcon';

const grey = '#686868';
const navy = '#253D5B';

/**
 * The path keeps 1.5 from the edges, as half the stroke, 0.9, lies outside it and would be cut
 * off.
 */
export const ChevronRightIcon = lineIcon(10, 16, grey, 1.8, 'M1.5 1.5 8.5 8 1.5 14.5');
/** Points right, whatever its name says. */
export const ArrowLeftIcon = ChevronRightIcon;
export const BackArrowIcon = lineIcon(10, 16, grey, 1.8, 'M8.5 1.5 1.5 8 8.5 14.5');
export const CheckboxTickIcon = lineIcon(12, 9, '#FFFFFF', 1.8, 'M1.2 4.6 4.4 7.8 10.8 1.2');
/** The grab handle of a sheet. */
export const SheetHandleIcon = lineIcon(29, 4, '#E9E9E9', 4, 'M2 2H27');
/**
 * An arc that ends where it starts draws nothing, so the head is two half circles: 10.4 down and
 * back up.
 */
export const ProfileLightIcon = lineIcon(
  21,
  21,
  navy,
  1.2,
  'M10.5 1a5.2 5.2 0 1 1 0 10.4a5.2 5.2 0 1 1 0-10.4ZM1.5 20a10 10 0 0 1 18 0',
);
export const SearchThinIcon = lineIcon(
  21,
  21,
  navy,
  1.2,
  'M8.8 1a7.8 7.8 0 1 1 0 15.6a7.8 7.8 0 1 1 0-15.6ZM14.4 14.4 20 20',
);
/**
 * The gaps in the lines are as wide as the knobs: the upper one, 2.5 around 7.5, fills 5 to 10.
 */
export const SlidersThinIcon = lineIcon(
  21,
  18,
  navy,
  1.2,
  'M1 5H5M10 5H20M7.5 2.5a2.5 2.5 0 1 1 0 5a2.5 2.5 0 1 1 0-5ZM1 13H11M16 13H20M13.5 10.5a2.5 2.5 0 1 1 0 5a2.5 2.5 0 1 1 0-5Z',
);
export const PenIcon = lineIcon(
  21,
  21,
  navy,
  1.2,
  'M2.5 18.5 3.6 14 14.6 3a1.9 1.9 0 0 1 2.7 0l.7.7a1.9 1.9 0 0 1 0 2.7L7 17.4ZM12.6 5 16 8.4',
);
export const RedoIcon = lineIcon(24, 24, navy, 2, 'M20.5 4V9.5H15M20 9.5A8.5 8.5 0 1 0 20.5 13');
/**
 * The bar runs the other way round than the disc, which leaves it open under the nonzero fill
 * rule.
 */
export const MinusCircleIcon = standaloneIcon(
  20,
  20,
  grey,
  'M10 0a10 10 0 1 1 0 20a10 10 0 1 1 0-20ZM5 9.1V10.9H15V9.1Z',
);
export const VideoIcon = standaloneIcon(
  18,
  11,
  grey,
  'M1.8 0H10.2A1.8 1.8 0 0 1 12 1.8V9.2A1.8 1.8 0 0 1 10.2 11H1.8A1.8 1.8 0 0 1 0 9.2V1.8A1.8 1.8 0 0 1 1.8 0ZM13.2 4.2 17.1 1.4Q18 .9 18 1.8V9.2Q18 10.1 17.1 9.6L13.2 6.8Z',
);
/** From Phosphor Icons, as those of the registry. */
export const WarningTriangleIcon = standaloneIcon(
  256,
  256,
  navy,
  'M236.8 188.09L149.35 36.22a24.76 24.76 0 0 0-42.7 0L19.2 188.09a23.51 23.51 0 0 0 0 23.72A24.35 24.35 0 0 0 40.55 224h174.9a24.35 24.35 0 0 0 21.33-12.19a23.51 23.51 0 0 0 .02-23.72m-13.87 15.71a8.5 8.5 0 0 1-7.48 4.2H40.55a8.5 8.5 0 0 1-7.48-4.2a7.59 7.59 0 0 1 0-7.72l87.45-151.87a8.75 8.75 0 0 1 15 0l87.45 151.87a7.59 7.59 0 0 1-.04 7.72M120 144v-40a8 8 0 0 1 16 0v40a8 8 0 0 1-16 0m20 36a12 12 0 1 1-12-12a12 12 0 0 1 12 12',
);
