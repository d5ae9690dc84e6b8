import type { ReactNode } from 'react';
import { Touchable } from '@/design/Touchable';

type PicturePressProps = {
  onPress?: () => void;
  disabled?: boolean;
  /** For screen readers. */
  name?: string;
  children: ReactNode;
};

/** Lets the picture of a row take its own presses. With nothing to do it leaves them to the row. */
export const PicturePress = ({ onPress, disabled, name, children }: PicturePressProps) =>
  onPress && !disabled ? (
    <Touchable role="img" aria-label={name} tabIndex={-1} onPress={() => onPress()}>
      {children}
    </Touchable>
  ) : (
    children
  );
