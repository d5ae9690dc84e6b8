import { useState } from 'react';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { randomText } from './crypto';
import { htmlPage } from './htmlPage';
import type { LivePageProps } from './LivePageProps';
import { useLinkPresses } from './useLinkPresses';

/** A page from outside the app that scrolls, follows its links, and can speak to the app. */
export function LivePage({ html, onMessage }: LivePageProps) {
  // Every page and frame that comes into the view can post texts, but only this one knows the word before them.
  const [password] = useState(randomText);
  const { view, follow } = useLinkPresses();
  const script = `<script>{
    const app = window.ReactNativeWebView;
    window.ReactNativeWebView = { postMessage: (text) => app.postMessage('${password}' + text) };
  }</script>`;

  return (
    <WebView
      {...view}
      source={{ html: htmlPage(script + html) }}
      onMessage={({ nativeEvent: { data } }) => {
        const isOwn = data.startsWith(password);
        const text = isOwn ? data.slice(password.length) : data;
        if (!follow(text) && isOwn) onMessage(text);
      }}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
