/*
 * Shows a program as an image row with a line below it, and hands the whole program to `onPress`,
 * not only its id.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ImageListItem } from '@/components/rows/ImageListItem';
import { GuideText } from '@/constants/texts';
import { GraysColour } from '@/design/theme';
import { unbroken } from '@/helpers/texts';
import type { Guide } from '@/programs/types';

type GuideListItemProps = {
  guide: Guide;
  onPress: (guide: Guide) => void;
  /**
   * Becomes `selected` on the row. Left out, the row is an ordinary one.
   */
  isCurrentUserGuide?: boolean;
  /**
   * Applied after the row's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A program in a list. Her own cannot be chosen again. */
export const GuideListItem = ({
  guide,
  onPress,
  isCurrentUserGuide,
  style,
  testID,
}: GuideListItemProps) => (
  <ImageListItem
    testID={testID}
    uri={guide.image}
    title={guide.name}
    selected={isCurrentUserGuide}
    selectedSuffix={` ${unbroken(GuideText.CURRENTLY_ASSIGNED)}`}
    onPress={() => onPress(guide)}
    style={[styles.row, style]}
  />
);

/**
 * The line belongs to each row, so the last one in a list has it too.
 */
const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: GraysColour.LighterGray },
});
