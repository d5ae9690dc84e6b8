import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { AppDefaults } from '@/constants/appDefaults';
import { AppText } from '@/design/text';

type LoadingComponentProps = ActivityIndicatorProps & {
  isLoading: boolean;
  text?: string;
  containerProps?: { style?: StyleProp<ViewStyle>; testID?: string };
  children?: ReactNode;
};

/** Takes the place of a form while it is sent. */
export function LoadingComponent({
  isLoading,
  text = 'Loading...',
  containerProps,
  children,
  ...indicator
}: LoadingComponentProps) {
  const { height } = useWindowDimensions();
  if (!isLoading) return children ?? <View />;

  const color = AppDefaults.blueColor;
  return (
    <View
      {...containerProps}
      style={[styles.busy, { height: 0.4 * height }, containerProps?.style]}
    >
      <ActivityIndicator size="large" color={color} {...indicator} />
      <AppText text={text} color={color} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  busy: { alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 10, fontSize: 16 },
});
