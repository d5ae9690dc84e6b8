import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';

type MealPictureProps = {
  url?: string | null;
  size?: number;
  /** Stands on the picture. */
  children?: ReactNode;
};

/** The picture of a meal in a row, or the app's own for one that has none. */
export const MealPicture = ({ url, size = 72, children }: MealPictureProps) => (
  <AdvancedBackgroundImage
    url={url}
    alternative={AlternativeImageType.MEAL}
    width={size}
    height={size}
    contentPosition="center"
    style={styles.picture}
  >
    {children}
  </AdvancedBackgroundImage>
);

const styles = StyleSheet.create({ picture: { borderRadius: 12, overflow: 'hidden' } });
