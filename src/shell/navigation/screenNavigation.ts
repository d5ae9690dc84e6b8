import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import type { ParamsOf, RouteName } from './AppParams';
import { lastMove } from './lastMove';
import { NavigationService } from './NavigationService';

/** How a screen moves on. Routes are opened by name, wherever they are registered. */
export type Navigation = Pick<typeof NavigationService, 'navigate' | 'replace' | 'reset'> & {
  /** Opens another copy of the route, even when one is open. */
  push: typeof NavigationService.pushRoute;
  /** Leaves this screen, and with a count those under it. */
  pop: (count?: number) => void;
  popToTop: () => void;
  /** Like the phone's own back: it may leave the stack. */
  goBack: () => void;
  canGoBack: () => boolean;
  setParams: (params: object) => void;
  isFocused: () => boolean;
  /** Returns the function that ends the reports. */
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
};

export type ScreenProps<Name extends RouteName> = {
  navigation: Navigation;
  route: { key: string; name: Name; params: ParamsOf<Name> };
};

export function screenNavigation(own: NavigationProp<ParamListBase>, key: string): Navigation {
  const inOwnStack = (action: { type: string }) => {
    const { key: target, index } = own.getState();
    if (index > 0) own.dispatch({ ...action, source: key, target });
  };

  return {
    navigate: NavigationService.navigate,
    replace: NavigationService.replace,
    reset: NavigationService.reset,
    push: NavigationService.pushRoute,
    pop: (count = 1) => inOwnStack(StackActions.pop(count)),
    popToTop: () => {
      lastMove.set('quiet');
      inOwnStack(StackActions.popToTop());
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
    addListener: (event, listener) => own.addListener(event, listener),
  };
}
