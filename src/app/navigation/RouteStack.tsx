import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { RouteOptions } from '@/shell/navigation/ScreenRoute';
import { RouteScreen, RoutesContext } from './RouteScreen';
import type { NavigatorProps, Routes } from './routes/registry';

const Stack = createNativeStackNavigator<ParamListBase>();

/** A stack of registered routes. Each screen draws its own header. */
export const RouteStack = ({ routes, screenOptions }: NavigatorProps) => (
  <RoutesContext value={routes}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {Object.entries(routes).map(([name, registered]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={RouteScreen}
          options={({ route }) => ({
            ...cardOptions({ ...screenOptions, ...optionsOf(registered, route.params) }),
            // Once a screen has turned the phone or hidden its buttons, each of the others has to say how it stands.
            orientation: orientationOf(registered, route.params) ?? 'portrait',
            navigationBarHidden: 'orientation' in registered,
          })}
        />
      ))}
    </Stack.Navigator>
  </RoutesContext>
);

function optionsOf(route: Routes[string], params: object = {}): RouteOptions {
  const isBusy = 'isBusy' in route && route.isBusy?.(params);
  const gestureEnabled =
    typeof route.gestureEnabled === 'function'
      ? route.gestureEnabled(params)
      : route.gestureEnabled;
  return {
    ...(gestureEnabled !== undefined && { gestureEnabled }),
    ...(isBusy && { gestureEnabled: false }),
    ...(route.isModal !== undefined && { isModal: route.isModal }),
  };
}

const orientationOf = (route: Routes[string], params: object = {}) =>
  'orientation' in route ? route.orientation?.(params) : undefined;

const cardOptions = ({ gestureEnabled, isModal }: RouteOptions): NativeStackNavigationOptions => ({
  gestureEnabled,
  animation: isModal ? 'slide_from_bottom' : 'default',
});
