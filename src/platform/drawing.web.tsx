import type { ComponentProps, SVGProps } from 'react';
import { StyleSheet } from 'react-native';
import type * as Shapes from 'react-native-svg';

// A browser knows these shapes by itself.
export const Circle = 'circle' as unknown as typeof Shapes.Circle;
export const Path = 'path' as unknown as typeof Shapes.Path;
export const Rect = 'rect' as unknown as typeof Shapes.Rect;
export const DrawnText = 'text' as unknown as typeof Shapes.Text;
export const LinearGradient = 'linearGradient' as unknown as typeof Shapes.LinearGradient;
export const Stop = 'stop' as unknown as typeof Shapes.Stop;

export const Svg = ({ style, testID, ...props }: ComponentProps<typeof Shapes.Svg>) => (
  <svg
    {...(props as SVGProps<SVGSVGElement>)}
    data-testid={testID}
    style={StyleSheet.flatten(style) as object}
  />
);
