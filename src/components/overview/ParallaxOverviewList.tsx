import {
  type ComponentProps,
  type ReactElement,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  Animated,
  type FlatList,
  type ListRenderItem,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WorkoutOverviewHeader } from '@/components/cards/WorkoutOverviewHeader';
import { Styles, styleVariables } from '@/design/styles';
import { SPACING } from '@/design/theme';
import { HeroWindow } from './HeroWindow';
import { OverviewBar } from './OverviewBar';
import { OverviewDownloadButton } from './OverviewDownloadButton';
import { useFoldingHeader } from './useFoldingHeader';

// Its own type would have animated items.
const AnimatedFlatList = Animated.FlatList as unknown as typeof FlatList;

export type OverviewListHandle = {
  scrollToIndex: (place: { index: number; animated?: boolean }) => void;
};

type HeroProps = ComponentProps<typeof WorkoutOverviewHeader>;
type PartOfPage = (scrollY: Animated.Value) => ReactElement | null;

type ParallaxOverviewListProps<Item> = Omit<
  HeroProps,
  'workout' | 'workoutColor' | 'overviewScrollY'
> & {
  ref?: Ref<OverviewListHandle>;
  /** What the page shows; its name is the title. */
  workout: HeroProps['workout'] & { name?: string };
  workoutColour?: string | null;
  listData?: readonly Item[] | null;
  renderFlatlistItem: ListRenderItem<Item>;
  keyExtractor: (item: Item) => string;
  /** Stands between the picture and the items. */
  renderListHeaderComponent?: PartOfPage;
  renderFooterComponent?: PartOfPage;
  flatlistID?: string;
  flatListStyle?: StyleProp<ViewStyle>;
  initialNumToRender?: number;

  goBack: () => void;
  circleBack?: boolean;
  /** Leaves out the picture. */
  hideHeader?: boolean;
  /** Downloads the workout, or deletes what is on the device. */
  onHeaderRightPressed?: () => void;
  headerRightTestID?: string;
  savedOffline?: boolean;
};

/** A list under a large picture, which makes way for it, with a bar that comes in the picture's place. */
export function ParallaxOverviewList<Item>({
  ref,
  workout,
  workoutColour,
  listData,
  renderFlatlistItem,
  keyExtractor,
  renderListHeaderComponent,
  renderFooterComponent,
  flatlistID,
  flatListStyle,
  initialNumToRender,
  goBack,
  circleBack,
  hideHeader,
  onHeaderRightPressed,
  headerRightTestID,
  savedOffline,
  ...hero
}: ParallaxOverviewListProps<Item>) {
  const header = useFoldingHeader(hideHeader ? CARD_HEIGHT : undefined);
  const { scrollY } = header;
  const { list, scrollToIndex, scrollNear } = useDelayedScroll<Item>();
  useImperativeHandle(ref, () => ({ scrollToIndex }));

  return (
    <View style={Styles.flex}>
      <OverviewBar
        header={header}
        title={workout.name}
        goBack={goBack}
        backTestID="workoutOverviewBackBtn"
        circleBack={circleBack}
      >
        {!!listData?.length && !hero.workoutStarted && onHeaderRightPressed && (
          <OverviewDownloadButton
            testID={headerRightTestID}
            offline={hero.offline}
            savedOffline={savedOffline}
            isOnBar={header.isFolded}
            onPress={onHeaderRightPressed}
          />
        )}
      </OverviewBar>
      {!hideHeader && (
        <HeroWindow header={header}>
          <WorkoutOverviewHeader
            {...hero}
            workout={workout}
            workoutColor={workoutColour}
            overviewScrollY={scrollY}
          />
        </HeroWindow>
      )}
      <AnimatedFlatList
        {...header.scrolling}
        ref={list}
        testID={flatlistID}
        data={listData}
        renderItem={renderFlatlistItem}
        keyExtractor={keyExtractor}
        initialNumToRender={initialNumToRender}
        onScrollToIndexFailed={scrollNear}
        style={flatListStyle}
        ListHeaderComponent={
          renderListHeaderComponent && (
            <>
              {!hideHeader && <View style={Styles.workoutOverviewHeaderHeight} />}
              {renderListHeaderComponent(scrollY)}
            </>
          )
        }
        ListFooterComponent={
          renderFooterComponent ? renderFooterComponent(scrollY) : <View style={styles.footer} />
        }
      />
    </View>
  );
}

/** Without the picture the page begins with a card. The bar is there before its texts come behind the way back. */
const CARD_HEIGHT = 0.7 * Styles.workoutOverviewHeaderHeight.height;

/** In milliseconds: the list has its items by then. */
const DELAY = 200;

function useDelayedScroll<Item>() {
  const { top } = useSafeAreaInsets();
  const list = useRef<FlatList<Item>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const scrollToIndex = (place: { index: number; animated?: boolean; viewPosition?: number }) => {
    clearTimeout(timer.current);
    // The bar lies over the top of the list.
    const viewOffset = top + styleVariables.baseNavHeight;
    timer.current = setTimeout(() => list.current?.scrollToIndex({ viewOffset, ...place }), DELAY);
  };
  /** For an item that is not laid out yet: first to where it should be, then to itself. */
  const scrollNear = ({
    index,
    averageItemLength,
  }: {
    index: number;
    averageItemLength: number;
  }) => {
    list.current?.scrollToOffset({ offset: averageItemLength * index });
    scrollToIndex({ index, animated: true, viewPosition: 0 });
  };
  return { list, scrollToIndex, scrollNear };
}

const styles = StyleSheet.create({ footer: { paddingBottom: SPACING.Xxl + SPACING.Xs } });
