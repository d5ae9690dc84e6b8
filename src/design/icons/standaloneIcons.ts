import { standaloneIcon } from './standaloneIcon';

export const PlusCircleIcon = standaloneIcon(
  20,
  20,
  '#42ADD5',
  'M9.92 0a9.92 9.92 0 1 0 0 19.84a9.92 9.92 0 1 0 0-19.84Zm0 1.28a8.64 8.64 0 1 1 0 17.28a8.64 8.64 0 1 1 0-17.28Z' +
    'M9.2 5.3q0-.5.72-.5t.72.5v3.9h3.9q.5 0 .5.72t-.5.72h-3.9v3.9q0 .5-.72.5t-.72-.5v-3.9H5.3q-.5 0-.5-.72t.5-.72h3.9Z',
);

export const SelectArrowIcon = standaloneIcon(
  16,
  10,
  '#686868',
  'M0 1.9 1.9 0 8 6.1 14.1 0 16 1.9 8 9.9Z',
);

export const CalendarOutlineIcon = standaloneIcon(
  18,
  19,
  undefined,
  'M3 2h12a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Zm0 1.2A1.8 1.8 0 0 0 1.2 5v11A1.8 1.8 0 0 0 3 17.8h12a1.8 1.8 0 0 0 1.8-1.8V5A1.8 1.8 0 0 0 15 3.2Z' +
    'M4.4.6a.6.6 0 0 1 1.2 0v4a.6.6 0 0 1-1.2 0Zm8 0a.6.6 0 0 1 1.2 0v4a.6.6 0 0 1-1.2 0Z' +
    'M12.8 12a1.8 1.8 0 1 1 0 3.6a1.8 1.8 0 1 1 0-3.6Z',
);
