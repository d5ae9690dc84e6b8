import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import type { HtmlFrameProps } from './HtmlFrameProps';
import { CONTENT_HEIGHT, htmlPage, STOP_SCROLLING } from './htmlPage';

const tellHeight = `
  document.fonts.ready.then(() => {
    window.ReactNativeWebView.postMessage(String(${CONTENT_HEIGHT}));
    ${STOP_SCROLLING};
  });
  true;
`;

/** Shows HTML from outside the app. */
export const HtmlFrame = ({ html, onLoad, onHeight, onLink }: HtmlFrameProps) => (
  <WebView
    source={{ html: htmlPage(html) }}
    // The view hands all other addresses to the system by itself.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      // Android asks only about links of the page itself, and doesn't say so.
      if (isTopFrame === false || url === 'about:blank') return true;
      onLink(url);
      return false;
    }}
    injectedJavaScript={tellHeight}
    onMessage={({ nativeEvent }) => onHeight(Number(nativeEvent.data))}
    onLoadEnd={onLoad}
    scrollEnabled={false}
    style={styles.frame}
  />
);

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'transparent' } });
