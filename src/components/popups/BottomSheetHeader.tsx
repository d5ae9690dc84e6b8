import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SheetHandleIcon } from '@/components/icons';
import { Styles } from '@/design/styles';

type BottomSheetHeaderProps = { handleColor?: string; style?: StyleProp<ViewStyle> };

/** The strip with the grab handle, above what a sheet holds. */
export const BottomSheetHeader = ({ handleColor, style }: BottomSheetHeaderProps) => (
  <View style={[Styles.actionSheetHeader, styles.header, style]}>
    <SheetHandleIcon fill={handleColor} />
  </View>
);

const styles = StyleSheet.create({ header: { alignItems: 'center', paddingVertical: 10 } });
