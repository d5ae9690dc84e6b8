import { debounce } from '@/helpers/debounce';
import { messagingService } from '@/platform/messagingService';
import { appState } from '@/services/appState';
import { getContentCards } from '@/services/messaging/contentCards';

let isFollowing = false;

/** The places of a screen ask at the same moment, and one answer serves them all. */
const refresh = debounce(() => messagingService.refreshContentCards(), 0);

/** Asks for the cards of whoever is signed in. From the first time on, the store follows the service. */
export function followContentCards() {
  if (!isFollowing) {
    isFollowing = true;
    messagingService.onContentCardsUpdated(() => {
      const { dispatch, getState } = appState();
      // After a log-out the service still has the cards of the member who left.
      if (getState().offlineData.profileData.id) dispatch(getContentCards());
    });
  }
  refresh();
}
