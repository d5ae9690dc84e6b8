import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { GraysColour } from '@/design/theme';

/** Holds the place of an item that is on its way. */
export const LoadingBox = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[{ backgroundColor: GraysColour.BleakGray }, style]}>
    <LoadingSpinner />
  </View>
);
