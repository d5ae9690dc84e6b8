import { useState } from 'react';
import { View } from 'react-native';
import { HtmlFrame } from '@/platform/HtmlFrame';
import { openExternal } from '@/platform/openExternal';

type GenericWebViewProps = {
  html: string;
  /** Gets the height that the text needs, once it has loaded. The view does not scroll. */
  setWebViewHeight?: (height: number) => void;
};

/** Points. No text is that long; a page that tells more would break the screen's layout. */
const HIGHEST = 20_000;

/** A text from the content service. Its links open outside the app. */
export function GenericWebView({ html, setWebViewHeight }: GenericWebViewProps) {
  const [isLoaded, setLoaded] = useState(false);

  return (
    <View style={{ flex: 1, opacity: isLoaded ? 1 : 0 }}>
      <HtmlFrame
        html={html}
        onLoad={() => setLoaded(true)}
        onHeight={(height) => {
          if (height >= 0) setWebViewHeight?.(Math.min(height, HIGHEST));
        }}
        onLink={openExternal}
      />
    </View>
  );
}
