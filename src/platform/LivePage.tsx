import { useState } from 'react';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { randomText } from './crypto';
import { htmlPage } from './htmlPage';
import type { LivePageProps } from './LivePageProps';
import { staysInPage } from './staysInPage';

/** A page from outside the app that scrolls, follows its links, and can speak to the app. */
export function LivePage({ html, onMessage }: LivePageProps) {
  // Every page and frame that comes into the view can post texts, but only this one knows the word before them.
  const [password] = useState(randomText);
  const script = `<script>{
    const app = window.ReactNativeWebView;
    window.ReactNativeWebView = { postMessage: (text) => app.postMessage('${password}' + text) };
  }</script>`;

  return (
    <WebView
      source={{ html: htmlPage(script + html) }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={staysInPage}
      onMessage={({ nativeEvent: { data } }) => {
        if (data.startsWith(password)) onMessage(data.slice(password.length));
      }}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
