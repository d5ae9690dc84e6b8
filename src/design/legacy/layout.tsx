/*
 * Boxes for laying out the older screens, each a `View` whose boolean props switch shared styles
 * on. The order in each style array decides who wins: `Flex` puts its own `flex` after the
 * caller's style, while the others put the caller's style last.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';

type FlexProps = ViewProps & { value?: number; space?: boolean };

/** A box that grows by `value`, whatever its style says. */
export const Flex = ({ value = 1, space, style, ...props }: FlexProps) => (
  <View {...props} style={[style, { flex: value }, space && Styles.justifyBetween]} />
);

type RowProps = ViewProps & { space?: boolean };

export const Row = ({ space, style, ...props }: RowProps) => (
  <View {...props} style={[Styles.row, space && Styles.justifyBetween, style]} />
);

export const Column = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[Styles.column, style]} />
);

// Where several are set, the last of the list wins.
const margins = [
  'ml10',
  'mr10',
  'ml0',
  'ml5',
  'ml15',
  'ml20',
  'mr0',
  'mr5',
  'mr15',
  'mr20',
] as const;
/**
 * `pb10` and `pt10` are on by default in `VerticalPadding`, so they stand first and a flag such as
 * `pt0` can override them.
 */
const paddings = [
  'pb10',
  'pt10',
  'pb0',
  'pb15',
  'pb20',
  'pb5',
  'pt0',
  'pt5',
  'pt15',
  'pt20',
] as const;

/**
 * Other `View` props are not part of this type, because the components below pass on only style
 * and children.
 */
type Flagged<Flag extends string> = Partial<Record<Flag, boolean>> & {
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
};

/** Keeps its content from the left and right edges. */
export const Container = ({
  style,
  children,
  ml10 = true,
  mr10 = true,
  ...others
}: Flagged<(typeof margins)[number]>) => {
  // The defaults are put back beside the other flags so that one lookup by name covers them all;
  // `ml10={false}` yields false, which React Native ignores in a style array.
  const flags = { ...others, ml10, mr10 };
  return (
    <View style={[margins.map((name) => flags[name] && Styles[name]), style]}>{children}</View>
  );
};

export const VerticalPadding = ({
  style,
  children,
  pt10 = true,
  pb10 = true,
  ...others
}: Flagged<(typeof paddings)[number]>) => {
  const flags = { ...others, pt10, pb10 };
  return (
    <View style={[paddings.map((name) => flags[name] && Styles[name]), style]}>{children}</View>
  );
};
