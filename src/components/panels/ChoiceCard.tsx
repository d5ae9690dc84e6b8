import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/design/Gradient';
import { Styles } from '@/design/styles';

type ChoiceCardProps = {
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What the panels stand on: blue with a shadow when selected, a grey frame when not. */
export function ChoiceCard({ isSelected, style, children }: ChoiceCardProps) {
  const card = [Styles.card, Styles.rounded, Styles.marginBottom];
  return isSelected ? (
    <Gradient direction="vertical" style={[card, Styles.shadowBlueLight, style]}>
      {children}
    </Gradient>
  ) : (
    <View style={[card, Styles.panelDefault, style]}>{children}</View>
  );
}
