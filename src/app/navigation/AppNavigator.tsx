import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { PrimaryColour } from '@/design/theme';
import { containerRef, NavigationService } from '@/shell/navigation/NavigationService';
import { RouteStack } from './RouteStack';
import { routeTree } from './routes/registry';
import { rootRoutes } from './routes/rootRoutes';

NavigationService.setRoutes(routeTree(rootRoutes));

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: PrimaryColour.White },
};

export const AppNavigator = () => (
  <NavigationContainer ref={containerRef} theme={theme} documentTitle={{ enabled: false }}>
    <RouteStack routes={rootRoutes} screenOptions={{ presentation: 'modal' }} />
  </NavigationContainer>
);
