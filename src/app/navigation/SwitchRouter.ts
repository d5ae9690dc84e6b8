import {
  BaseRouter,
  type CommonNavigationAction,
  type DefaultRouterOptions,
  type NavigationState,
  type ParamListBase,
  type Router,
} from '@react-navigation/native';
import { guid } from '@/helpers/ids';

/** Its only route is the branch on screen. */
export type SwitchState = Readonly<NavigationState<ParamListBase> & { type: 'switch' }>;

/** Shows one branch at a time. A branch that is left takes its history with it, and back never returns. */
export function SwitchRouter(
  options: DefaultRouterOptions,
): Router<SwitchState, CommonNavigationAction> {
  const showing = (routeNames: string[], name: string, params?: object): SwitchState => ({
    type: 'switch',
    stale: false,
    key: 'switch',
    index: 0,
    routeNames,
    routes: [{ key: `${name}-${guid()}`, name, params }],
  });

  return {
    ...BaseRouter,
    type: 'switch',

    getInitialState: ({ routeNames, routeParamList }) => {
      const name = options.initialRouteName ?? routeNames[0] ?? '';
      return showing(routeNames, name, routeParamList[name]);
    },

    getRehydratedState: (state, { routeNames }) => {
      if (state.stale === false) return state as SwitchState;
      const route = state.routes[state.index ?? state.routes.length - 1];
      const { name = routeNames[0] ?? '', params } = route ?? {};
      const shown = showing(routeNames, name, params);
      return {
        ...shown,
        routes: shown.routes.map((branch) => ({ ...branch, state: route?.state })),
      };
    },

    getStateForRouteNamesChange: (state, { routeNames }) => ({ ...state, routeNames }),
    getStateForRouteFocus: (state) => state,

    getStateForAction: (state, action) => {
      if (action.type !== 'NAVIGATE') return BaseRouter.getStateForAction(state, action);
      const { name, params } = action.payload;
      const [current] = state.routes;
      if (!state.routeNames.includes(name)) return null;
      if (current?.name !== name) return showing(state.routeNames, name, params);
      return { ...state, routes: [{ ...current, params: { ...current.params, ...params } }] };
    },
  };
}
