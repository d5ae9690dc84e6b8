import { useState } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { randomText } from './crypto';
import { linkPresses, SHOWN_IN_PAGE } from './linkPresses';
import { openExternal } from './openExternal';

/**
 * For a phone's view in which she may come to any page: it shows those of the web itself. What else she presses opens
 * outside it, and nothing that a script asks for.
 */
export function useLinkPresses() {
  const [word] = useState(randomText);
  const view = {
    originWhitelist: ['*'],
    injectedJavaScriptBeforeContentLoaded: `{
      const post = ReactNativeWebView.postMessage.bind(ReactNativeWebView);
      ${linkPresses(`(address) => post('${word}' + address)`, SHOWN_IN_PAGE)}
    }`,
    onShouldStartLoadWithRequest: ({ url }) => SHOWN_IN_PAGE.test(url),
  } satisfies WebViewProps;

  /** Gets what the view posts. Tells whether it was a press. */
  const follow = (text: string) => {
    const isPress = text.startsWith(word);
    if (isPress) openExternal(text.slice(word.length));
    return isPress;
  };
  return { view, follow };
}
