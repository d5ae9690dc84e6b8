import { StyleSheet, View } from 'react-native';
import { SheetHandleIcon } from '@/components/icons';
import { Styles } from '@/design/styles';

/** The strip with the grab handle, above what a sheet holds. */
export const BottomSheetHeader = () => (
  <View style={[Styles.actionSheetHeader, styles.header]}>
    <SheetHandleIcon />
  </View>
);

const styles = StyleSheet.create({ header: { alignItems: 'center', paddingVertical: 10 } });
