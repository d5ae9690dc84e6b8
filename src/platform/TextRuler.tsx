import { StyleSheet, Text } from 'react-native';
import type { TextRulerProps } from './TextRulerProps';

/** Measures a text without showing it, and again whenever it changes. */
export const TextRuler = ({ text, face, width, onMeasure }: TextRulerProps) => (
  <Text
    allowFontScaling={false}
    accessibilityElementsHidden
    importantForAccessibility="no-hide-descendants"
    onTextLayout={({ nativeEvent: { lines } }) =>
      onMeasure({
        width: Math.max(0, ...lines.map((line) => line.width)),
        height: lines.reduce((height, line) => height + line.height, 0),
        lines: lines.length,
      })
    }
    style={[face, styles.unseen, { width }]}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0 } });
