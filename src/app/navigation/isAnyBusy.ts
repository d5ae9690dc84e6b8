import type { State } from '@/shell/navigation/findRoute';
import { screens } from './routes/screens';

/** Whether something runs on an open screen, also below others, that must not be left. */
export const isAnyBusy = (state: State | undefined): boolean =>
  state?.routes.some(
    ({ name, params, state: below }) => isBusy(name, params) || isAnyBusy(below),
  ) ?? false;

function isBusy(name: string, params: object = {}) {
  const screen = Object.hasOwn(screens, name) ? screens[name as keyof typeof screens] : undefined;
  return screen?.isBusy?.(params) ?? false;
}
