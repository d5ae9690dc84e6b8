import { StyleSheet } from 'react-native';
import { ContentText } from '@/constants/texts/contentText';
import type { ValueOf } from '@/constants/valueOf';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

/** Where the arrow stands. */
export const ARROW_POS = { Left: 1, Right: 2 } as const;
export type ARROW_POS = ValueOf<typeof ARROW_POS>;

type SectionViewAllLinkProps = {
  onPress: () => void;
  text?: string | null;
  /** Of text and arrow. */
  iconFill?: string;
  arrowPos?: ARROW_POS;
};

/** Leads to all that a section shows only a part of. */
export const SectionViewAllLink = ({
  onPress,
  text = ContentText.VIEW_ALL,
  iconFill = PrimaryColour.Midnight,
  arrowPos = ARROW_POS.Right,
}: SectionViewAllLinkProps) => {
  const arrow = (type: ICON_TYPE) => <SvgIcons type={type} size={ICON_SIZE.S} fill={iconFill} />;
  return (
    <Touchable role="link" hitSlop={SPACING.Xxs} onPress={onPress} style={styles.row}>
      {arrowPos === ARROW_POS.Left && arrow(ICON_TYPE.ArrowLeft)}
      <AppText text={text ?? ''} color={iconFill} numberOfLines={1} style={styles.label} />
      {arrowPos === ARROW_POS.Right && arrow(ICON_TYPE.ArrowRight)}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs, maxWidth: '50%' },
  label: { flexShrink: 1 },
});
