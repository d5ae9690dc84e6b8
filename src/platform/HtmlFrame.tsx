import { useState } from 'react';
import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { randomText } from './crypto';
import type { HtmlFrameProps } from './HtmlFrameProps';
import { hearTextPage, textPage } from './textPage';

/** Shows HTML from outside the app. */
export function HtmlFrame({ html, onLoad, ...heard }: HtmlFrameProps) {
  const [word] = useState(randomText);
  return (
    <WebView
      source={{ html: textPage(html, word, '(text) => ReactNativeWebView.postMessage(text)') }}
      originWhitelist={['*']}
      // Nothing takes the place of the text. Frames in it, as those of videos, load what they like.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false || url === 'about:blank'
      }
      onMessage={({ nativeEvent }) => hearTextPage(nativeEvent.data, word, heard)}
      onLoadEnd={onLoad}
      scrollEnabled={false}
      style={styles.frame}
    />
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'transparent' } });
