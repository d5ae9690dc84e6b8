import type { ComponentType } from 'react';
import type { ByLink } from '@/shell/links/linkValues';
import type { ParamsOf, ScreenName } from './AppParams';
import type { ScreenProps } from './screenNavigation';

/** How a screen comes and goes. */
export type RouteOptions = {
  /** Whether a swipe leads back. */
  gestureEnabled?: boolean;
  /** Comes in from below, over the screen that it ends or interrupts. */
  isModal?: boolean;
};

/** On its side, or as she holds it. */
export type Orientation = 'landscape' | 'default';

type Given<Name extends ScreenName> = [ParamsOf<Name>] extends [undefined]
  ? object
  : NonNullable<ParamsOf<Name>>;

type RecordName<Name extends ScreenName> = keyof Given<Name> & string;

export type ScreenRoute<Name extends ScreenName> = Omit<RouteOptions, 'gestureEnabled'> & {
  /** Whether a swipe leads back, which may depend on how the screen was opened. */
  gestureEnabled?: boolean | ((params: Partial<Given<Name>>) => boolean);
  /** Asked for when the route is first shown, so a start reads no screen that it doesn't need. */
  screen: () => Promise<ComponentType<ScreenProps<Name>>>;
  /** The parameter with the record that it shows, or the first given of several. Another record gets a screen of its own. */
  record?: RecordName<Name> | readonly RecordName<Name>[];
  /** What a link from outside may set. Without it no link opens the screen. */
  byLink?: ByLink<Given<Name>>;
  /** Something runs on the screen that must not be lost: no swipe leads back, and links wait. */
  isBusy?: (params: Partial<Given<Name>>) => boolean;
  /** For a screen that fills the phone: how the phone may lie for it. Else it stands upright. */
  orientation?: (params: Partial<Given<Name>>) => Orientation | undefined;
};

/** The screens of a feature: one for each name in its list of parameters. */
export type ScreensOf<ParamList> = {
  [Name in keyof ParamList & ScreenName]: ScreenRoute<Name>;
};
