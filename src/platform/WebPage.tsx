import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { staysInPage } from './staysInPage';
import { pageAddress, type WebPageProps } from './WebPageProps';

/** A page of the web inside the app. It fills its place, and cannot speak to the app. */
export const WebPage = ({ url }: WebPageProps) => (
  <WebView
    source={{ uri: pageAddress(url) }}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={staysInPage}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
