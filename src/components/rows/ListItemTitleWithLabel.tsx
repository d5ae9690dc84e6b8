import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';
import { OptionalTextPill } from './OptionalTextPill';

type ListItemTitleWithLabelProps = {
  title?: string;
  /** Goes on in the line of the title: " - Current Plan". */
  titleLabel?: string;
  /** Stands behind it on a pill. */
  optionalText?: string;
};

export const ListItemTitleWithLabel = memo(function ListItemTitleWithLabel({
  title,
  titleLabel,
  optionalText,
}: ListItemTitleWithLabelProps) {
  if (!title) return null;
  return (
    <View style={styles.row}>
      <AppText
        text={[title, titleLabel].filter(Boolean).join(' ')}
        fontSize={FONT_SIZE.M}
        weight={WEIGHT.SemiBold}
        style={styles.title}
      />
      <OptionalTextPill label={optionalText} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
  title: { flexShrink: 1 },
});
