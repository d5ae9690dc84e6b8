import type { ComponentProps, SVGProps } from 'react';
import { StyleSheet } from 'react-native';
import type * as Shapes from 'react-native-svg';

// A browser knows these shapes by itself.
export const Circle = 'circle' as unknown as typeof Shapes.Circle;
export const Path = 'path' as unknown as typeof Shapes.Path;

export const Svg = ({ style, testID, ...props }: ComponentProps<typeof Shapes.Svg>) => (
  <svg
    {...(props as SVGProps<SVGSVGElement>)}
    data-testid={testID}
    style={StyleSheet.flatten(style) as object}
  />
);
