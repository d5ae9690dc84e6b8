import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { Easing, FadeIn, SlideOutDown } from 'react-native-reanimated';
import { isIos } from '@/platform/os';
import { RouteScreen, RoutesContext } from './RouteScreen';
import type { NavigatorProps } from './routes/registry';
import { SwitchRouter, type SwitchState } from './SwitchRouter';

const leaving = isIos ? SlideOutDown.duration(400).easing(Easing.in(Easing.ease)) : undefined;
const entering = isIos ? FadeIn.duration(500) : undefined;

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  SwitchState,
  object,
  Record<string, never>,
  unknown
>;

function SwitchView(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(SwitchRouter, props);
  const [branch] = state.routes;

  return render(
    branch && (
      <Animated.View
        key={branch.key}
        style={StyleSheet.absoluteFill}
        entering={entering}
        exiting={leaving}
      >
        {descriptors[branch.key]?.render()}
      </Animated.View>
    ),
  );
}

const Switch = createNavigatorFactory(SwitchView)();

/** The app's branches: start-up, before sign-in, signed in, without a connection. */
export const AppSwitch = ({ routes }: NavigatorProps) => (
  <RoutesContext value={routes}>
    <Switch.Navigator initialRouteName="First">
      {Object.keys(routes).map((name) => (
        <Switch.Screen key={name} name={name} component={RouteScreen} />
      ))}
    </Switch.Navigator>
  </RoutesContext>
);
