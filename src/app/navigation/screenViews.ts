import { TrackingServices } from '@/services/customerData/TrackingServices';
import { lastMove } from '@/shell/navigation/lastMove';
import { type ShownRoute, type State, shownRoute } from './shownRoute';

let shown: ShownRoute | undefined;

/** Tells analytics which screen the member sees now, and which one she comes from. */
export function handleRootNavigationStateChange(state: State | undefined) {
  const from = shown;
  const move = lastMove.take();
  shown = state && shownRoute(state);
  if (!from || !shown || move === 'quiet') return;

  if (move === 'open' || !isSame(from, shown)) {
    TrackingServices.Mparticle.logScreenEventOnNavigationStateChanged(shown.name, {
      route: from.name,
      screen_name: shown.name,
    });
  }
}

/** A screen gets its key when it is drawn. */
const isSame = (a: ShownRoute, b: ShownRoute) =>
  a.name === b.name && (a.key === b.key || !a.key || !b.key);
