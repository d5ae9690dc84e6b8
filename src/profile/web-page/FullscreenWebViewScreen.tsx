/*
 * Shows one web page inside the app's usual screen frame; opened without parameters, it still
 * renders, with neither a title nor an address to hand on.
 */
import { WebPage } from '@/components/small/WebPage';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';

export type FullscreenWebViewParams = { url?: string | null; title?: string } | undefined;

/** A page of the web over the whole screen. */
export const FullscreenWebViewScreen = ({
  navigation,
  route: { params },
}: ScreenProps<'FullscreenWebView'>) => (
  <Screen navigation={navigation} title={params?.title}>
    <WebPage url={params?.url} />
  </Screen>
);
