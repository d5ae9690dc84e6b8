import { StyleSheet } from 'react-native';
import WebView from 'react-native-webview';
import { SHOWN_IN_PAGE } from './linkPresses';
import { openExternal } from './openExternal';
import { pageAddress, type WebFrameProps } from './WebFrameProps';

/** A page of the web by its address. It fills its place, and cannot speak to the app. */
export const WebFrame = ({ url, onFailure }: WebFrameProps) => (
  <WebView
    source={{ uri: pageAddress(url) }}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={(request) => {
      const isShown = SHOWN_IN_PAGE.test(request.url);
      // Such as an e-mail address.
      if (!isShown) openExternal(request.url);
      return isShown;
    }}
    onError={onFailure}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
