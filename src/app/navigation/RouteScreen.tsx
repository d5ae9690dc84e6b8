import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { createContext, use, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useLoaded } from '@/components/hooks/useLoaded';
import { ErrorBoundary } from '@/components/small/ErrorBoundary';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { PrimaryColour } from '@/design/theme';
import { type Navigation, screenNavigation } from '@/shell/navigation/screenNavigation';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import type { AnyScreenRoute, Routes } from './routes/registry';

/** The routes of the navigator around a screen. */
export const RoutesContext = createContext<Routes>({});

type Props = { navigation: NavigationProp<ParamListBase>; route: RouteProp<ParamListBase> };

/** What the navigators show for every route: the registered screen, with the app's own navigation. */
export function RouteScreen({ navigation: own, route }: Props) {
  const [navigation] = useState(() => screenNavigation(own, route.key));
  const registered = use(RoutesContext)[route.name];
  if (!registered) return null;

  if ('routes' in registered) {
    const { navigator: Navigator, routes, screenOptions } = registered;
    return <Navigator routes={routes} screenOptions={screenOptions} />;
  }
  // What fails on one screen leaves the others in use.
  return (
    <ErrorBoundary
      name={route.name}
      fallback={(retry) => <FailedScreen navigation={navigation} retry={retry} />}
    >
      <LoadedScreen registered={registered} navigation={navigation} route={route} />
    </ErrorBoundary>
  );
}

type LoadedScreenProps = { registered: AnyScreenRoute; navigation: Navigation; route: object };

function LoadedScreen({ registered, ...props }: LoadedScreenProps) {
  const Screen = useLoaded(registered.screen);
  return Screen ? <Screen {...props} /> : <LoadingSpinner style={styles.coming} />;
}

/** Its file may only have lacked the connection: when that returns, the screen comes by itself. */
function FailedScreen({ navigation, retry }: { navigation: Navigation; retry: () => void }) {
  const isOnline = useIsOnline();
  const wasOnline = useRef(isOnline);
  useEffect(() => {
    if (isOnline && !wasOnline.current) retry();
    wasOnline.current = isOnline;
  }, [isOnline, retry]);
  return <UnloadedScreen navigation={navigation} failure reload={retry} />;
}

const styles = StyleSheet.create({
  // As most screens are, so that one that is fetched quickly comes without a flash.
  coming: { flex: 1, alignSelf: 'stretch', backgroundColor: PrimaryColour.White },
});
