/*
 * An animated list that fits itself under the header of its page through `TabbedListContext`. It
 * leaves room for the header above its rows and lets `scrollWith` wire up its scrolling. The list
 * on show hands over its scroll function, so that drags on the header can move it; a hidden one
 * returns to its top.
 */
import { use, useEffect, useRef } from 'react';
import { Animated, type FlatList, type FlatListProps, View } from 'react-native';
import { SPACING } from '@/design/theme';
import { useFootRoom } from '@/shell/screen/TabBarRoom';
import { TabbedListContext } from './TabbedListContext';
import type { ScrollTo } from './useDragThrough';

// Its own type would have animated items.
const AnimatedFlatList = Animated.FlatList as unknown as typeof FlatList;

/** A list of a `TabbedPage`. Who leaves it finds it at its top again. */
export function TabbedList<Item>({ onScroll, ...props }: FlatListProps<Item>) {
  const place = use(TabbedListContext);
  const list = useRef<FlatList<Item>>(null);
  const footRoom = useFootRoom();
  const { isShown, leadTo } = place ?? {};
  useEffect(() => {
    // Reads the ref only when called, so a call while no list is mounted does nothing.
    const scrollTo: ScrollTo = (offset, animated) =>
      list.current?.scrollToOffset({ offset, animated });
    if (isShown) leadTo?.(scrollTo);
    else scrollTo(0, true);
  }, [isShown, leadTo]);

  return (
    <AnimatedFlatList
      {...props}
      {...place?.scrollWith(onScroll)}
      ref={list}
      ListHeaderComponent={
        <>
          <View style={{ height: place?.top }} />
          {props.ListHeaderComponent as React.ReactElement}
        </>
      }
      contentContainerStyle={{ paddingBottom: footRoom + SPACING.Xl }}
    />
  );
}
