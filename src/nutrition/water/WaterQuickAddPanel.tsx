/*
 * Shows one fixed amount of water as a panel with a drop, and the whole panel can be pressed. It
 * knows nothing of the amount itself: the caller gives the text, the size of the drop and what a
 * press does.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PanelSelect } from '@/components/panels';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

type WaterQuickAddPanelProps = {
  panelText: string;
  dropSize: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const WaterQuickAddPanel = ({
  panelText,
  dropSize,
  onPress,
  style,
}: WaterQuickAddPanelProps) => (
  <Touchable onPress={onPress} style={style}>
    <PanelSelect panelTitle={panelText} style={styles.panel}>
      <SvgIcons
        type={ICON_TYPE.Water}
        width={dropSize}
        height={dropSize}
        fill={PrimaryColour.ActiveBlue}
      />
    </PanelSelect>
  </Touchable>
);

/**
 * The width is that of the Touchable, which has the caller's style, so the caller decides how wide
 * the panel gets.
 */
const styles = StyleSheet.create({ panel: { width: '100%', marginBottom: 0 } });
