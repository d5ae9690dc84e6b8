import { activeRoute, type State } from '@/shell/navigation/findRoute';

/** Whether another screen lies on top. Another tab is none: the bar below it stays, for the next press too. */
export function hasTurned(before: State, now: State): boolean {
  const [from, to] = [activeRoute(before), activeRoute(now)];
  if (from?.key !== to?.key) return now.type !== 'tab';
  return !!from?.state && !!to?.state && hasTurned(from.state, to.state);
}
