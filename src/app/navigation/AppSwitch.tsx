import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isIos } from '@/platform/os';
import { AnimatedBranch } from './AnimatedBranch';
import { RouteScreen, RoutesContext } from './RouteScreen';
import type { NavigatorProps } from './routes/registry';
import { SwitchRouter, type SwitchState } from './SwitchRouter';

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

  if (!branch) return render(null);

  const screens = descriptors[branch.key]?.render();
  return render(
    isIos ? (
      <AnimatedBranch key={branch.key}>{screens}</AnimatedBranch>
    ) : (
      <View key={branch.key} style={StyleSheet.absoluteFill}>
        {screens}
      </View>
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
