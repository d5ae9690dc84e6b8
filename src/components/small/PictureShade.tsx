import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';

const { Black, Midnight } = PrimaryColour;

const SHADES = {
  none: { colors: [`${Black}00`, `${Black}33`], style: Styles.cardOverlay },
  top: {
    colors: [`${Midnight}D9`, `${Midnight}00`],
    locations: [0, 0.75],
    style: StyleSheet.absoluteFill,
  },
  /** Under a bar over the picture, whose signs are white. */
  bar: {
    colors: [`${Midnight}99`, `${Midnight}00`],
    locations: [0, 0.75],
    style: { position: 'absolute', top: 0, left: 0, right: 0, height: '25%' },
  },
  bottom: {
    colors: [`${Midnight}00`, `${Midnight}E6`],
    locations: [0.2, 1],
    style: Styles.cardOverlay,
  },
  /** Stands behind a text of any length, in the same box. */
  behind: {
    colors: [`${Midnight}00`, `${Midnight}CC`, `${Midnight}E6`],
    locations: [0, 0.4, 1],
    style: StyleSheet.absoluteFill,
  },
} as const;

export type PictureShadeProps = {
  /** Where white text stands on the picture. */
  text?: keyof typeof SHADES;
};

/** Darkens a picture, so that text on it reads well; without text only slightly towards its foot. */
export const PictureShade = ({ text = 'none' }: PictureShadeProps) => (
  <LinearGradient {...SHADES[text]} pointerEvents="none" />
);
