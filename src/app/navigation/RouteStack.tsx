import type { ParamListBase } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { RouteScreen, RoutesContext } from './RouteScreen';
import type { NavigatorProps, Route, RouteOptions } from './routes/registry';

const Stack = createStackNavigator<ParamListBase>();

/** A stack of registered routes. Each screen draws its own header. */
export const RouteStack = ({ routes, screenOptions }: NavigatorProps) => (
  <RoutesContext value={routes}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {Object.entries(routes).map(([name, registered]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={RouteScreen}
          options={({ route }) =>
            cardOptions({ ...screenOptions, ...optionsOf(registered, route.params) })
          }
        />
      ))}
    </Stack.Navigator>
  </RoutesContext>
);

const optionsOf = ({ options }: Route, params: object = {}) =>
  typeof options === 'function' ? options({ ...params }) : options;

const cardOptions = ({ gestureEnabled, isModal }: RouteOptions): StackNavigationOptions => ({
  ...(isModal && TransitionPresets.ModalTransition),
  gestureEnabled,
});
