/*
 * Draws a weight field beside one button for each unit. It holds no state: the typed text and the
 * pressed unit go out through the callbacks, and the row shows whatever the parent passes back in.
 */
import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/inputs';
import { Styles } from '@/design/styles';
import { SPACING } from '@/design/theme';
import { ButtonTab, ButtonTabs } from '../ButtonTabs';
import type { ProgressItem } from '../state/progress';

type Unit = ProgressItem['metadata']['weight_unit'];
/**
 * Gives the order of the buttons. The type checks each entry but not that the list is complete, so
 * a new unit has to be added here too.
 */
const UNITS: Unit[] = ['kg', 'lb'];

type WeightRowProps = {
  weight: string;
  onChangeWeight: (typed: string) => void;
  unit: Unit;
  onChangeUnit: (unit: Unit) => void;
};

/** What she weighed, and in which unit. */
export const WeightRow = ({ weight, onChangeWeight, unit, onChangeUnit }: WeightRowProps) => (
  <View style={styles.row}>
    <Input
      placeholder="Weight"
      value={weight}
      keyboardType="decimal-pad"
      onChangeText={onChangeWeight}
      containerStyle={Styles.flex}
    />
    <ButtonTabs>
      {UNITS.map((one) => (
        <ButtonTab
          key={one}
          buttonText={one}
          isActive={one === unit}
          onPress={() => onChangeUnit(one)}
        />
      ))}
    </ButtonTabs>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
});
