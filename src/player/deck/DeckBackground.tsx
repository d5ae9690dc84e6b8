import { StyleSheet } from 'react-native';
import { Gradient } from '@/design/Gradient';
import { PrimaryColour, SecondaryColour } from '@/design/theme';

const COLOURS = [PrimaryColour.ActiveBlue, SecondaryColour.MidBlue] as const;

/** What the white cards lie on. */
export const DeckBackground = () => (
  <Gradient direction="vertical" colors={COLOURS} style={StyleSheet.absoluteFill} />
);
