import { Touchable, type TouchableProps } from '@/design/Touchable';

export type CardTouchableProps = Pick<
  TouchableProps,
  'testID' | 'aria-label' | 'activeOpacity' | 'disabled' | 'style' | 'children'
> & { onPress?: () => void };

/** A card that can be pressed. It shows the press only with an `activeOpacity`. */
export const CardTouchable = ({ activeOpacity = 1, onPress, ...props }: CardTouchableProps) => (
  <Touchable
    // A button could not hold others in a browser.
    role="link"
    {...props}
    activeOpacity={activeOpacity}
    onPress={() => onPress?.()}
  />
);
