import { NavigationScreens } from '@/constants/routes';
import { customerData } from '@/platform/customerData';
import { type Attributes, cleanAttributes } from './cleanAttributes';
import { EventType, MPARTICLE_EVENT } from './names';

export type Values = Record<string, unknown>;

/** Screens that only hold others, and screens that report their own view with more to tell. */
const ROUTES_WITHOUT_SCREEN_EVENT = new Set<string>([
  'AppStack',
  NavigationScreens.MAIN,
  NavigationScreens.LANDING,
  NavigationScreens.SIGNUP,
  NavigationScreens.SURVEY,
  NavigationScreens.RECOMMENDED_PROGRAMS,
  NavigationScreens.WORKOUT_OVERVIEW,
  NavigationScreens.ON_DEMAND_OVERVIEW,
  NavigationScreens.VIDEO_WORKOUT_SCREEN,
  NavigationScreens.ACHIEVEMENT_OVERVIEW,
  NavigationScreens.COMMUNITY_THREAD_DETAIL,
  NavigationScreens.CONTENT_SCREEN,
  NavigationScreens.MEAL,
  NavigationScreens.SEARCH_MEALS,
]);

/** Events and screen views, with the super-properties that every one of them carries. */
export class EventLog {
  eventSuperProperties: Attributes = {};
  /** The route that the member came from. */
  currentRouteName: string | undefined = '';

  constructor() {
    this.initializeEventSuperProps();
  }

  initializeEventSuperProps() {
    this.eventSuperProperties = { environment: 'app' };
  }

  setEventSuperProperties(values: Values) {
    this.eventSuperProperties = this.getTrackingDataWithSuperProperties(values);
  }

  getTrackingDataWithSuperProperties(values: Values): Attributes {
    return { ...this.eventSuperProperties, ...cleanAttributes(values) };
  }

  /** An empty value removes the super-property of its name from this event. */
  async annexSuperPropertiesWith(values: Values) {
    return cleanAttributes({ ...this.eventSuperProperties, ...values });
  }

  async logEventWithType(name: string, type: number, attributes: Values = {}) {
    const all = await this.annexSuperPropertiesWith({ event_name: name, ...attributes });
    customerData.logEvent(name, type, all);
  }

  logEvent(name: string, attributes?: Values) {
    return this.logEventWithType(name, EventType.Other, attributes);
  }
  logUserContentEvent(name: string, attributes?: Values) {
    return this.logEventWithType(name, EventType.UserContent, attributes);
  }
  logUserNavigationEvent(name: string, attributes?: Values) {
    return this.logEventWithType(name, EventType.Navigation, attributes);
  }
  logUserSocialEvent(name: string, attributes?: Values) {
    return this.logEventWithType(name, EventType.Social, attributes);
  }
  logPopupOptionSelected(attributes: Values) {
    return this.logUserNavigationEvent(MPARTICLE_EVENT.PopupOptionSelected, attributes);
  }
  logPopupOpenEvent(attributes: Values) {
    return this.logUserNavigationEvent(MPARTICLE_EVENT.PopupOpened, attributes);
  }

  async logContentSearchedEvent(attributes: Values = {}) {
    if (typeof attributes.search_text !== 'string' || !attributes.search_text) return;
    const event = MPARTICLE_EVENT.ContentSearched;
    await this.logEventWithType(event, EventType.Search, { event, ...attributes });
  }

  async logScreenEvent(screenName: string, attributes: Values = {}) {
    const all = await this.annexSuperPropertiesWith({ screen_name: screenName, ...attributes });
    customerData.logScreen(MPARTICLE_EVENT.ScreenViewed, all);
  }

  /** `params` holds `route`, the screen the member left, and `screen_name`, the one she sees now. */
  async logScreenEventOnNavigationStateChanged(
    routeName: string,
    params: { route?: string; screen_name?: string } = {},
  ) {
    this.currentRouteName = params.route;
    this.setEventSuperProperties({ route: params.route });
    if (ROUTES_WITHOUT_SCREEN_EVENT.has(routeName)) return;
    await this.logScreenEvent(routeName, params);
  }
}
