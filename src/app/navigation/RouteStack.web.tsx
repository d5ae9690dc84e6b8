import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RouteScreen, RoutesContext } from './RouteScreen';
import type { NavigatorProps } from './routes/registry';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;

function StackView(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    state.routes.map(({ key }, place) => (
      <View key={key} style={[styles.card, place < state.index && styles.covered]}>
        {descriptors[key]?.render()}
      </View>
    )),
  );
}

const Stack = createNavigatorFactory(StackView)();

/** In a browser screens change at once, and nothing is swiped: a stack is the top screen and the hidden ones below. */
export const RouteStack = ({ routes }: NavigatorProps) => (
  <RoutesContext value={routes}>
    <Stack.Navigator>
      {Object.keys(routes).map((name) => (
        <Stack.Screen key={name} name={name} component={RouteScreen} />
      ))}
    </Stack.Navigator>
  </RoutesContext>
);

const styles = StyleSheet.create({
  card: { ...StyleSheet.absoluteFill },
  covered: { display: 'none' },
});
