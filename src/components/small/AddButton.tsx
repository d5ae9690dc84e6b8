import { ButtonText } from '@/constants/texts';
import { PlusCircleIcon } from '@/design/icons';
import { pallette, Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';

type AddButtonProps = { onPress?: () => void; disabled?: boolean };

/** Adds what a row shows. */
export const AddButton = ({ onPress, disabled }: AddButtonProps) => (
  <Touchable
    aria-label={ButtonText.ADD}
    hitSlop={12}
    disabled={disabled}
    onPress={() => onPress?.()}
    style={disabled && Styles.inactive}
  >
    <PlusCircleIcon width={24} height={24} fill={pallette.brandBlue} />
  </Touchable>
);
