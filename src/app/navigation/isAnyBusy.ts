import { activeRoute, type State } from '@/shell/navigation/findRoute';
import { screens } from './routes/screens';

/** Whether something runs on an open screen, also below others, that must not be left. */
export const isAnyBusy = (state: State | undefined): boolean =>
  state?.routes.some(
    ({ name, params, state: below }) => isBusy(name, params) || isAnyBusy(below),
  ) ?? false;

/** Whether she does something that must not be covered. The uppermost screen that knows it tells. */
export function isOccupied(state: State | undefined): boolean | undefined {
  const top = state && activeRoute(state);
  if (!top) return undefined;
  const open = state.type === 'tab' ? [top] : state.routes;
  return open
    .map(({ name, params, state: below }) => isOccupied(below) ?? isBusy(name, params))
    .findLast((answer) => answer !== undefined);
}

function isBusy(name: string, params: object = {}) {
  const screen = Object.hasOwn(screens, name) ? screens[name as keyof typeof screens] : undefined;
  return screen?.isBusy?.(params);
}
