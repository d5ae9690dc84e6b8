import { act, type ComponentProps, type ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { type Animated, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Styles } from '@/design/styles';
import { ParallaxHeroScrollView } from './ParallaxHeroScrollView';
import { ParallaxOverviewList } from './ParallaxOverviewList';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

let page: HTMLElement;
let root: Root;
beforeEach(() => {
  page = document.createElement('div');
  document.body.replaceChildren(page);
  root = createRoot(page);
});
afterEach(() => act(() => root.unmount()));

const draw = (overview: ReactNode) =>
  act(() =>
    root.render(
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        {overview}
      </SafeAreaInsetsContext>,
    ),
  );
const show = (props: Partial<ComponentProps<typeof ParallaxOverviewList<string>>>) =>
  draw(
    <ParallaxOverviewList
      workout={{ name: 'Strong From Start', image: '/strong.jpg' }}
      listData={['Week 1']}
      keyExtractor={(week) => week}
      renderFlatlistItem={({ item }) => <Text>{item}</Text>}
      flatlistID="list"
      headerRightTestID="download"
      goBack={() => {}}
      {...props}
    />,
  );
const find = (id: string) => page.querySelector<HTMLElement>(`[data-testid="${id}"]`);

describe('the button that keeps a workout on the device', () => {
  test.each([
    ['for a workout that is not there yet', {}, 1],
    ['for the copy on the device, which it deletes', { savedOffline: true, offline: true }, 1],
    ['no longer for one that is there', { savedOffline: true }, 0],
  ])('works %s', (_what, props, presses) => {
    const onHeaderRightPressed = jest.fn();
    show({ onHeaderRightPressed, ...props });
    act(() => find('download')?.click());
    expect(onHeaderRightPressed).toHaveBeenCalledTimes(presses);
  });

  test.each([
    ['an empty list', { listData: [] }],
    ['a workout that is running', { workoutStarted: true }],
  ])('is not there for %s', (_what, props) => {
    show({ onHeaderRightPressed: () => {}, ...props });
    expect(find('download')).toBeNull();
  });
});

test('the way back turns dark as soon as the bar comes, and stays so at its edge', () => {
  show({});
  const list = find('list') as HTMLElement;
  const edge = 0.85 * Styles.workoutOverviewHeaderHeight.height;
  const colourAt = (scrollTop: number) => {
    Object.defineProperty(list, 'scrollTop', { value: scrollTop, configurable: true });
    act(() => {
      list.dispatchEvent(new Event('scroll'));
    });
    const text = [...(find('workoutOverviewBackBtn')?.children ?? [])].at(-1) as HTMLElement;
    return getComputedStyle(text).color;
  };
  const [light, dark] = [colourAt(0), colourAt(edge + 1)];
  expect(dark).not.toBe(light);
  expect([colourAt(edge), colourAt(edge - 1), colourAt(edge)]).toEqual([dark, light, light]);
});

test('what stands on a picture takes touches only as long as it can be seen', () => {
  let scrollY: Animated.Value | undefined;
  draw(
    <ParallaxHeroScrollView
      data={{ name: 'Run the Month' }}
      goBack={() => {}}
      renderHeroImageOverlay={() => <Text testID="preview">Preview</Text>}
      renderContent={(value) => {
        scrollY = value;
        return null;
      }}
    />,
  );
  const isThereAt = (place: number) => {
    act(() => scrollY?.setValue(place));
    return find('preview') !== null;
  };
  expect([0, 5000, 0].map(isThereAt)).toEqual([true, false, true]);
});
