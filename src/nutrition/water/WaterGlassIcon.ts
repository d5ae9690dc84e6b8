/*
 * Draws the glass as one line, open at the top.
 */
import { lineIcon } from '@/components/icons/lineIcon';

export const WaterGlassIcon = lineIcon(
  96,
  128,
  '#42ADD5',
  8,
  'M4 4 15 111A14 14 0 0 0 29 124H67A14 14 0 0 0 81 111L92 4',
);
