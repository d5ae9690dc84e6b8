import { ToggleSwitch } from '@/components/small/ToggleSwitch';
import { Styles } from '@/design/styles';
import { AppText } from '../older/text';
import { RowFrame } from './RowFrame';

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
