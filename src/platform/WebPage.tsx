import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { useLinkPresses } from './useLinkPresses';
import { pageAddress, type WebPageProps } from './WebPageProps';

/** A page of the web inside the app. It fills its place. */
export function WebPage({ url }: WebPageProps) {
  const { view, follow } = useLinkPresses();
  return (
    <WebView
      {...view}
      source={{ uri: pageAddress(url) }}
      onMessage={({ nativeEvent }) => follow(nativeEvent.data)}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
