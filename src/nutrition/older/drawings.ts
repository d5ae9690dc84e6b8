/*
 * Makes two icons once, when the module loads, as components that can be rendered without props.
 */
import { lineIcon } from '@/components/icons/lineIcon';

export const TimerIcon = lineIcon(
  20,
  20,
  '#858891',
  1.4,
  'M10 1.4a8.6 8.6 0 1 1 0 17.2a8.6 8.6 0 1 1 0-17.2ZM10 5V10L13.4 12',
);

export const ChefHatIcon = lineIcon(
  21,
  21,
  '#253D5B',
  1.4,
  'M4.8 12.9A4.3 4.3 0 1 1 6.6 4.8A4.6 4.6 0 0 1 14.4 4.8A4.3 4.3 0 1 1 16.2 12.9V19H4.8ZM4.8 16H16.2M8.6 12.6 8.2 10.4M12.4 12.6 12.8 10.4',
);
