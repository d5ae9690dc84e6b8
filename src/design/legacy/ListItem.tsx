/*
 * Draws a list row with an optional icon, and fades and lifts it into place when an entrance is
 * given. ListItem builds the content and hands it to Entering, inside a Touchable if the row can
 * be pressed. Entering holds the animated value and starts it once the row is mounted.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { Touchable } from '../Touchable';
import { Row } from './layout';

/** How a row comes in, in milliseconds. */
type Entrance = { duration?: number; delay?: number };

type ListItemProps = {
  icon?: React.ReactNode;
  children?: React.ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  animationProps?: Entrance;
  delay?: number;
  /** The row's place in its list: rows that can be pressed enter one after another. */
  index?: number;
};

export function ListItem({
  icon,
  children,
  onPress,
  disabled = false,
  style = Styles.listItem,
  animationProps,
  delay = 0,
  index = 0,
}: ListItemProps) {
  const content = (
    <Row style={[Styles.noWrap, styles.row]}>
      {icon}
      <View style={[Styles.liContent, disabled && Styles.listItemDisabled]}>{children}</View>
    </Row>
  );
  if (!onPress) {
    return (
      <Entering entrance={animationProps} style={style}>
        {content}
      </Entering>
    );
  }
  // The computed delay replaces the one in `animationProps`: with a `delay` of 0, index 0 waits 10
  // ms and index 3 waits 160 ms. Without `animationProps` nothing animates, and `delay` and
  // `index` have no effect.
  return (
    <Entering
      entrance={animationProps && { ...animationProps, delay: delay + 10 + 50 * index }}
      style={style}
    >
      <Touchable
        activeOpacity={0.8}
        android_ripple={{ borderless: true }}
        disabled={disabled}
        onPress={onPress}
      >
        {content}
      </Touchable>
    </Entering>
  );
}

type EnteringProps = {
  entrance?: Entrance;
  style: StyleProp<ViewStyle>;
  children: React.ReactNode;
};

function Entering({ entrance, style, children }: EnteringProps) {
  // Keeps the entrance of the first render. ListItem builds a new object on each render, which
  // would otherwise start the effect again.
  const [first] = useState(entrance);
  // Without an entrance the value starts at 1, so the row is fully visible from the first frame.
  const [presence] = useState(() => new Animated.Value(first ? 0 : 1));

  useEffect(() => {
    if (!first) return;
    const { duration = 300, delay } = first;
    Animated.timing(presence, { toValue: 1, duration, delay, useNativeDriver: false }).start();
  }, [first, presence]);

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [12, 0] });
  return (
    <Animated.View style={[style, { opacity: presence, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { gap: 10 } });
