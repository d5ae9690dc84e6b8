import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { PrimaryColour } from '@/design/theme';
import { viewChanged } from '@/platform/secondTap';
import { linkGate } from '@/shell/links/linkGate';
import { setLinkRules } from '@/shell/links/linkTarget';
import { containerRef, NavigationService } from '@/shell/navigation/NavigationService';
import { hasTurned } from './hasTurned';
import { isAnyBusy } from './isAnyBusy';
import { RouteStack } from './RouteStack';
import { readLinkTo } from './routes/readLinkTo';
import { routeTree } from './routes/registry';
import { rootRoutes } from './routes/rootRoutes';
import { handleRootNavigationStateChange } from './screenViews';
import type { State } from './shownRoute';
import { useBackKey } from './useBackKey';

NavigationService.setRoutes(routeTree(rootRoutes));
setLinkRules(readLinkTo);
linkGate.setRule(() => isAnyBusy(containerRef.getRootState()));

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: PrimaryColour.White },
};

let before: State | undefined;

function onMove() {
  const state = containerRef.getRootState();
  if (before && state && hasTurned(before, state)) viewChanged();
  before = state;
  handleRootNavigationStateChange(state);
  linkGate.release();
}

export function AppNavigator() {
  useBackKey();
  return (
    <NavigationContainer
      ref={containerRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={onMove}
      onStateChange={onMove}
    >
      <RouteStack routes={rootRoutes} screenOptions={{ isModal: true }} />
    </NavigationContainer>
  );
}
