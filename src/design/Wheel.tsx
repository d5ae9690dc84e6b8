import { useEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScrollRest } from './legacy/useScrollRest';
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
  onSelect: (index: number) => void;
};

const rowHeight = 40;
const rowsAround = 2;

/** One column of a wheel picker. */
export function Wheel({ label, options, selected, onSelect }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const showSelected = (animated: boolean) =>
    scroller.current?.scrollTo({ y: selected * rowHeight, animated });

  useEffect(() => {
    scroller.current?.scrollTo({ y: selected * rowHeight, animated: true });
  }, [selected]);

  const onScroll = useScrollRest(({ y }) => {
    const index = Math.min(Math.max(Math.round(y / rowHeight), 0), options.length - 1);
    if (index !== selected) onSelect(index);
  });

  return (
    <View style={styles.wheel}>
      <View style={styles.window} />
      <ScrollView
        ref={scroller}
        role="radiogroup"
        aria-label={label}
        onLayout={() => showSelected(false)}
        onScroll={onScroll}
        scrollEventThrottle={16}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        style={snapping?.list}
        contentContainerStyle={styles.rows}
      >
        {options.map((option, index) => (
          <Touchable
            key={option}
            role="radio"
            aria-checked={index === selected}
            onPress={() => onSelect(index)}
            style={[styles.row, snapping?.row]}
          >
            <BaseText style={[styles.option, index === selected && styles.selected]}>
              {option}
            </BaseText>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/** Browsers snap by style. */
const snapping = Platform.select({
  web: {
    list: { scrollSnapType: 'y mandatory' } as ViewStyle,
    row: { scrollSnapAlign: 'center' } as ViewStyle,
  },
});

const styles = StyleSheet.create({
  wheel: { flex: 1, height: rowHeight * (2 * rowsAround + 1) },
  rows: { paddingVertical: rowHeight * rowsAround },
  row: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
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
