import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { ChoiceCard } from './ChoiceCard';

type PanelSelectProps = {
  isSelected?: boolean;
  panelTitle: string;
  panelSubtitle?: string;
  style?: StyleProp<ViewStyle>;
  /** At the top, such as a sign for the level. */
  children?: ReactNode;
};

/** A square choice. */
export function PanelSelect({
  isSelected,
  panelTitle,
  panelSubtitle,
  style,
  children,
}: PanelSelectProps) {
  const color = isSelected ? PrimaryColour.White : GraysColour.OriginalGray;
  return (
    <ChoiceCard isSelected={isSelected} style={[Styles.panelSquare, styles.ends, style]}>
      <View style={styles.row}>{children}</View>
      <View>
        {panelSubtitle && <AppText text={panelSubtitle} color={color} fontSize={FONT_SIZE.Xs} />}
        <AppText text={panelTitle} color={color} fontSize={FONT_SIZE.Xs} weight={WEIGHT.SemiBold} />
      </View>
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  ends: { justifyContent: 'space-between' },
  row: { flexDirection: 'row' },
});
