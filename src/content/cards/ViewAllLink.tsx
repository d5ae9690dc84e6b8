/*
 * Draws a short pressable row with a label and, after it, an arrow or the node that the caller
 * passes instead. One colour, `theme`, goes to both the label and the arrow, whereas `iconRight`
 * is drawn just as it is given.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ArrowLeftIcon } from '@/components/icons';
import { CardSizes } from '@/constants/enums';
import { ImmutableText } from '@/constants/texts';
import { TextS } from '@/design/legacy';
import { pallette } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { SPACING } from '@/design/theme';
import { getRectDimensionForIconSize } from './cardSizes';

type ViewAllLinkProps = {
  onPress: () => void;
  text?: string;
  /** Of text and arrow. */
  theme?: string;
  /** Takes the place of the arrow. */
  iconRight?: ReactNode;
  viewMoreContentTestID?: string;
  /**
   * Comes after the row's own style, so it can lift the limit of half the width.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes last, so a colour in it wins over `theme` for the label, but not for the arrow.
   */
  textStyle?: StyleProp<TextStyle>;
};

/** Leads to all that a row shows only the beginning of. */
export const ViewAllLink = ({
  onPress,
  text = ImmutableText.VIEW_ALL,
  theme = pallette.challengeGrey,
  iconRight,
  viewMoreContentTestID,
  style,
  textStyle,
}: ViewAllLinkProps) => (
  <Touchable
    role="link"
    testID={viewMoreContentTestID}
    hitSlop={SPACING.Xxs}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <TextS numberOfLines={1} style={[styles.label, { color: theme }, textStyle]}>
      {text}
    </TextS>
    {iconRight ?? <ArrowLeftIcon {...getRectDimensionForIconSize(CardSizes.XXS)} fill={theme} />}
  </Touchable>
);

/**
 * The label may shrink and has one line, so a long text is cut short within the row's width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs, maxWidth: '50%' },
  label: { flexShrink: 1 },
});
