import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { htmlPage } from './htmlPage';
import type { LivePageProps } from './LivePageProps';
import { openExternal } from './openExternal';

/** A page from outside the app that scrolls, follows its links, and can speak to the app. */
export const LivePage = ({ html, onMessage }: LivePageProps) => (
  <WebView
    source={{ html: htmlPage(html) }}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => {
      if (/^(https?|about|data|blob):/i.test(url)) return true;
      openExternal(url);
      return false;
    }}
    onMessage={({ nativeEvent: { url, data } }) => {
      // Only what comes from the web has an address there.
      if (!/^https?:/i.test(url)) onMessage(data);
    }}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
