import type { TextStyle } from 'react-native';

/** Makes a field of a browser as large as its text, as the fields of phones are. */
export const sizedByText = { fieldSizing: 'content' } as TextStyle;
