import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { Circle, Svg } from '@/platform/drawing';

type ProgressRingProps = {
  size: number;
  /** Of the line. */
  width: number;
  /** In percent, clockwise from the top. */
  fill: number;
  tintColor: string;
  backgroundColor: string;
  style?: StyleProp<ViewStyle>;
  /** Stands in the middle. */
  children?: ReactNode;
};

export function ProgressRing({
  size,
  width,
  fill,
  tintColor,
  backgroundColor,
  style,
  children,
}: ProgressRingProps) {
  const middle = size / 2;
  const radius = middle - width / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: middle, cy: middle, r: radius, fill: 'none', strokeWidth: width };
  // A circle's line begins at the right.
  const turn = `rotate(${Constants.progressRotation - 90} ${middle} ${middle})`;
  const share = Math.min(Math.max(fill, 0), 100) / 100;

  return (
    <View style={[styles.centred, { width: size, height: size, borderRadius: middle }, style]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size}>
          <Circle {...ring} stroke={backgroundColor} />
          {share > 0 && (
            <Circle
              {...ring}
              transform={turn}
              stroke={tintColor}
              strokeLinecap="round"
              strokeDasharray={[share * length, length]}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
});
