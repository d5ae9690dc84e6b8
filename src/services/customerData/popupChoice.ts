import { TrackingServices } from './TrackingServices';

/** For the options of a pop-up: a press tells the customer-data service of it, and does what the option is for. */
export const popupChoice = (popup: string) => (option: string, then?: () => void) => () => {
  TrackingServices.Mparticle.logPopupOptionSelected({ popup_name: popup, popup_option: option });
  then?.();
};
