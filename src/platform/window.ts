import { Dimensions } from 'react-native';

/** The window as it was when the app started. Sizes taken from it don't follow a rotation. */
export const startWindow = Dimensions.get('window');
