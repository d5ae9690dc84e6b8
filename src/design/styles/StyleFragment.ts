import type { ImageStyle, TextStyle } from 'react-native';

type StyleRecord = TextStyle & Pick<ImageStyle, 'resizeMode' | 'tintColor'>;

/** The named styles of one subject. */
export type StyleFragment = Record<string, StyleRecord>;
