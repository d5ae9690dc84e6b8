import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { PrimaryColour } from '@/design/theme';
import { setLinkRules } from '@/shell/links/linkTarget';
import { containerRef, NavigationService } from '@/shell/navigation/NavigationService';
import { RouteStack } from './RouteStack';
import { mayOpenByLink, routeTree } from './routes/registry';
import { rootRoutes } from './routes/rootRoutes';
import { handleRootNavigationStateChange } from './screenViews';

NavigationService.setRoutes(routeTree(rootRoutes));
setLinkRules((route, params) => mayOpenByLink(rootRoutes, route, params));

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: PrimaryColour.White },
};

const reportScreen = () => handleRootNavigationStateChange(containerRef.getRootState());

export const AppNavigator = () => (
  <NavigationContainer
    ref={containerRef}
    theme={theme}
    documentTitle={{ enabled: false }}
    onReady={reportScreen}
    onStateChange={reportScreen}
  >
    <RouteStack routes={rootRoutes} screenOptions={{ isModal: true }} />
  </NavigationContainer>
);
