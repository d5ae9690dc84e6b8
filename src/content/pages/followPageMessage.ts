/*
 * Turns a message from a web page into a step: an address is opened outside, a target inside the
 * app.
 */
import { NavigationScreens } from '@/constants/routes';
import { openExternal } from '@/platform/openExternal';
import { Analytics } from '@/services/analytics/Analytics';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { pageMessage } from './pageMessage';

/**
 * Tabs are navigated to, while other routes are pushed and so can stand on the stack more than
 * once.
 */
const TABS: string[] = [
  NavigationScreens.DASHBOARD,
  NavigationScreens.WORKOUTS,
  NavigationScreens.COMMUNITY,
  NavigationScreens.NUTRITION,
];

/** Leads where a page of the editors wants to. */
export function followPageMessage(navigation: Navigation, text: string) {
  try {
    const message = pageMessage(text);
    if (!message) return;
    if ('address' in message) return void openExternal(message.address);

    const { route, params } = message.target;
    if (TABS.includes(route)) navigation.navigate(route, params);
    else navigation.push(route, params);
  } catch (error) {
    // A message that cannot be read is reported, and she stays where she is.
    Analytics.trackError('Error Parsing WebView EventData', error);
  }
}
