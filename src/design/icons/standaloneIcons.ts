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

/** From Phosphor Icons, as those of the registry. */
export const MedalIcon = standaloneIcon(
  256,
  256,
  undefined,
  'M216 96a88 88 0 1 0-144 67.83V240a8 8 0 0 0 11.58 7.16L128 225l44.43 22.21a8.1 8.1 0 0 0 3.57.79a8 8 0 0 0 8-8v-76.17A87.85 87.85 0 0 0 216 96M56 96a72 72 0 1 1 72 72a72.08 72.08 0 0 1-72-72m112 131.06l-36.43-18.21a8 8 0 0 0-7.16 0L88 227.06v-52.69a87.89 87.89 0 0 0 80 0ZM128 152a56 56 0 1 0-56-56a56.06 56.06 0 0 0 56 56m0-96a40 40 0 1 1-40 40a40 40 0 0 1 40-40',
);
