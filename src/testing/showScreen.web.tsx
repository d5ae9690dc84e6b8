import { act, type ComponentType } from 'react';
import { createRoot } from 'react-dom/client';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { ParamsOf, ScreenName } from '@/shell/navigation/AppParams';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';

/**
 * Draws a screen in a test, on the app's own store. Its moves are heard on `navigation`; `change` gives it other
 * parameters.
 */
export async function showScreen<Name extends ScreenName>(
  Screen: ComponentType<ScreenProps<Name>>,
  params: ParamsOf<Name>,
) {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const navigation = {
    navigate: jest.fn(),
    push: jest.fn(),
    replace: jest.fn(),
    pop: jest.fn(),
    setParams: jest.fn(),
    goBack: jest.fn(),
    canGoBack: () => true,
    isFocused: () => true,
    addListener: () => () => {},
  };
  const page = document.createElement('div');
  const root = createRoot(page);
  const change = (changed: ParamsOf<Name>) =>
    act(async () =>
      root.render(
        <Provider store={store}>
          <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
            <Screen
              navigation={navigation as unknown as Navigation}
              route={{ key: '', params: changed } as ScreenProps<Name>['route']}
            />
          </SafeAreaInsetsContext>
        </Provider>,
      ),
    );
  await change(params);
  return { page, navigation, change, leave: () => act(() => root.unmount()) };
}
