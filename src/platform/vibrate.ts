import { Vibration } from 'react-native';

/** An iPhone decides the length itself. */
export const vibrate = (milliseconds: number) => Vibration.vibrate(milliseconds);
