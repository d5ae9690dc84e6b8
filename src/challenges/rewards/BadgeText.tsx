import { useState } from 'react';
import { View } from 'react-native';
import { GenericWebView } from '@/components/small/GenericWebView';
import { PrimaryColour } from '@/design/theme';

type BadgeTextProps = {
  html?: string | null;
  /** Before the text has told how high it is. */
  firstHeight: number;
  onReady?: () => void;
};

const { White, IceBlue } = PrimaryColour;
// Badges stand on dark ground.
const LIGHT = `<style>body { color: ${White}; text-align: center } a { color: ${IceBlue} }</style>`;

/** What is said about a badge. */
export function BadgeText({ html, firstHeight, onReady }: BadgeTextProps) {
  const [height, setHeight] = useState(firstHeight);
  return (
    <View style={{ height }}>
      <GenericWebView
        html={LIGHT + (html ?? '')}
        setWebViewHeight={(needed) => {
          setHeight(needed);
          onReady?.();
        }}
      />
    </View>
  );
}
