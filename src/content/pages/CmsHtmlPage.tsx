/*
 * Fetches a page's HTML by the id in its route and shows it live, passing each message that the
 * page sends to followPageMessage together with the navigation.
 */
import { useFetched } from '@/components/hooks/useFetched';
import { Errors } from '@/constants/texts';
import { LivePage } from '@/platform/LivePage';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { fetchHtmlPageForId } from '../api/fetchHtmlPageForId';
import { followPageMessage } from './followPageMessage';

export type CmsHtmlPageParams = { id?: string };

/**
 * A missing page and an empty text both come out as null, so there is one case of having nothing
 * to show.
 */
const fetchHtml = async (id?: string) => (await fetchHtmlPageForId(id))?.html || null;

/** A whole page that editors write in HTML. Its buttons lead into the app and out of it. */
export function CmsHtmlPage({ navigation, route }: ScreenProps<'CmsHtmlPage'>) {
  const { data: html, failure, reload } = useFetched(required(fetchHtml), route.params.id);
  // Shared by both outcomes, so the bar with its way back stays the same while the page loads,
  // fails or appears.
  const frame = { navigation, bar: <NavBar navigation={navigation} transparent canGoBack /> };

  if (!html) {
    return (
      <UnloadedScreen
        {...frame}
        failure={failure}
        reload={reload}
        errorMsg={Errors.REQUEST_PROCESS_ERROR}
      />
    );
  }
  return (
    <Screen {...frame}>
      <LivePage html={html} onMessage={(text) => followPageMessage(navigation, text)} />
    </Screen>
  );
}
