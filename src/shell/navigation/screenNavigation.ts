import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import type { ParamsOf, RouteName, ScreenName } from './AppParams';
import type { Route, State } from './findRoute';
import { lastMove } from './lastMove';
import { containerRef, NavigationService, type ParamsArgument } from './NavigationService';

/** How a screen moves on. Routes are opened by name, wherever they are registered. */
export type Navigation = Pick<typeof NavigationService, 'navigate' | 'reset'> & {
  /** Opens another copy of the route, even when one is open. */
  push: typeof NavigationService.pushRoute;
  /** Puts another screen in the place of this one; does nothing when this one has gone. */
  replace: <Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) => void;
  /** Leaves this screen, and with a count those under it. The first screen of a stack takes the stack with it. */
  pop: (count?: number) => void;
  popToTop: () => void;
  /** Like the phone's own back: it may leave the stack. */
  goBack: () => void;
  canGoBack: () => boolean;
  setParams: (params: object) => void;
  isFocused: () => boolean;
  /** What the navigator around this screen holds. */
  getState: () => State;
  /** Returns the function that ends the reports. */
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
};

export type ScreenProps<Name extends ScreenName> = {
  navigation: Navigation;
  route: { key: string; name: Name; params: ParamsOf<Name> };
};

type Own = NavigationProp<ParamListBase>;

export const screenNavigation = (own: Own, key: string): Navigation => ({
  navigate: NavigationService.navigate,
  reset: NavigationService.reset,
  push: NavigationService.pushRoute,
  replace: (name, ...[params]) => NavigationService.replaceScreen(key, { name, params }),
  pop: (count = 1) => popFrom(own, key, count),
  popToTop: () => {
    const { key: target, index } = own.getState();
    if (index === 0) return;
    lastMove.set('quiet');
    own.dispatch({ ...StackActions.popToTop(), source: key, target });
  },
  goBack: () => {
    if (own.canGoBack()) own.goBack();
  },
  canGoBack: own.canGoBack,
  setParams: (params) => {
    lastMove.set('quiet');
    own.setParams(params);
  },
  isFocused: own.isFocused,
  getState: own.getState,
  addListener: (event, listener) => own.addListener(event, listener),
});

function popFrom(navigation: Own, source: string, count: number) {
  const { key: target, routes, type } = navigation.getState();
  const place = routes.findIndex((route) => route.key === source);
  if (type !== 'stack' || place < 0) return;
  if (place > 0) return navigation.dispatch({ ...StackActions.pop(count), source, target });

  const parent = navigation.getParent();
  const stack = routeAround(containerRef.getRootState(), source);
  if (parent && stack?.key) popFrom(parent, stack.key, 1);
}

/** The route whose navigator holds a screen. A parent's own state lacks what a navigator below it began with. */
function routeAround(state: State | undefined, key: string): Route | undefined {
  for (const route of state?.routes ?? []) {
    const holds = route.state?.routes.some((screen) => screen.key === key);
    const found = holds ? route : routeAround(route.state, key);
    if (found) return found;
  }
  return undefined;
}
