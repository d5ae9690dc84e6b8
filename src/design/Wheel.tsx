import { useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { pallette, Styles } from './styles';
import { Touchable } from './Touchable';
import { BaseText } from './text/BaseText';
import { PrimaryColour } from './theme';

type WheelProps = {
  /** For screen readers. */
  label: string;
  options: string[];
  /** The place of the chosen one. */
  selected: number;
  /** Called for every option that passes the band, so the choice holds before the wheel has come to rest. */
  onSelect: (index: number) => void;
};

const rowHeight = 40;
const rowsAround = 2;
/** Rows are drawn so far from the chosen one. A quick turn finds them there. */
const rowsAhead = 15;

/** One column of a wheel picker. */
export function Wheel({ label, options, selected, onSelect }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  /** The place in the band, or the one to which the wheel rolls by itself. */
  const place = useRef(selected);
  /** How far it still has to roll. */
  const distance = useRef(0);

  useLayoutEffect(() => {
    if (selected === place.current) return;
    place.current = selected;
    distance.current = Number.POSITIVE_INFINITY;
    scroller.current?.scrollTo({ y: selected * rowHeight, animated: true });
  }, [selected]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    // By itself it only comes nearer. Otherwise she has taken hold of it.
    const left = Math.abs(y - place.current * rowHeight);
    const rollsByItself = left <= distance.current;
    distance.current = rollsByItself ? left : 0;

    const index = Math.min(Math.max(Math.round(y / rowHeight), 0), options.length - 1);
    if (rollsByItself || index === place.current) return;
    place.current = index;
    onSelect(index);
  };

  const first = Math.max(selected - rowsAhead, 0);
  return (
    <View style={styles.wheel}>
      <View style={styles.window} />
      <ScrollView
        ref={scroller}
        role="radiogroup"
        aria-label={label}
        // The arrow keys turn the wheel.
        tabIndex={0}
        onLayout={() => scroller.current?.scrollTo({ y: selected * rowHeight, animated: false })}
        onScroll={onScroll}
        scrollEventThrottle={1}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        style={snapping?.list}
        contentContainerStyle={{ height: (options.length + 2 * rowsAround) * rowHeight }}
      >
        {options.slice(first, selected + rowsAhead + 1).map((option, offset) => {
          const index = first + offset;
          return (
            <WheelRow
              key={index}
              index={index}
              option={option}
              isSelected={index === selected}
              onSelect={onSelect}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

type WheelRowProps = {
  index: number;
  option: string;
  isSelected: boolean;
  onSelect: (index: number) => void;
};

const WheelRow = ({ index, option, isSelected, onSelect }: WheelRowProps) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    tabIndex={-1}
    onPress={() => onSelect(index)}
    style={[styles.row, { top: (index + rowsAround) * rowHeight }, snapping?.row]}
  >
    <BaseText numberOfLines={1} style={[styles.option, isSelected && styles.selected]}>
      {option}
    </BaseText>
  </Touchable>
);

/** Browsers snap by style. */
const snapping = Platform.select({
  web: {
    list: { scrollSnapType: 'y proximity' } as ViewStyle,
    row: { scrollSnapAlign: 'center' } as ViewStyle,
  },
});

const styles = StyleSheet.create({
  wheel: { flex: 1, height: rowHeight * (2 * rowsAround + 1) },
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: rowHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  window: {
    position: 'absolute',
    top: rowHeight * rowsAround,
    left: 0,
    right: 0,
    height: rowHeight,
    backgroundColor: PrimaryColour.IceBlue,
  },
  option: { ...Styles.text, fontSize: 18, color: pallette.brandGrey },
  selected: { ...Styles.semiBold, color: pallette.brandNavy },
});
