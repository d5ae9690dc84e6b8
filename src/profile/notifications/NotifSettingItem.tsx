/*
 * Draws one row with a description and a switch. The row keeps no state: it shows what it is given
 * and reports a move together with its type, so one handler can serve many rows.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/older/text';
import { RowFrame } from '@/components/rows/RowFrame';
import { ToggleSwitch } from '@/components/small/ToggleSwitch';
import { Styles } from '@/design/styles';

/**
 * Type is left open, so a caller may use setting keys or a plain word such as "email".
 */
type NotifSettingItemProps<Type> = {
  type: Type;
  setting: { description: string };
  state?: boolean;
  onSettingChanged: (type: Type, isOn: boolean) => void;
};

/** A kind of notification that the member can turn off. */
export const NotifSettingItem = <Type,>({
  type,
  setting,
  state,
  onSettingChanged,
}: NotifSettingItemProps<Type>) => (
  <RowFrame
    style={styles.row}
    right={
      <ToggleSwitch
        aria-label={setting.description}
        value={state}
        onValueChange={(isOn) => onSettingChanged(type, isOn)}
      />
    }
  >
    <AppText text={setting.description} semiBold style={Styles.textMedium} />
  </RowFrame>
);

const styles = StyleSheet.create({ row: { paddingHorizontal: 0 } });
