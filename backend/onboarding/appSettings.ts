import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { SEVERAL_BADGES } from '../media/badge';

/** What the app fetches at every start: addresses of pages, and the look of the rewards. */
export const appSettings = {
  privacyUrl: '/media/pages/privacy',
  termsUrl: '/media/pages/terms',
  supportUrl: '/media/pages/support',
  contactFormUrl: '/media/pages/your-data',
  rewards: {
    modalTopColor: PrimaryColour.Midnight,
    modalBottomColor: SecondaryColour.PurpleBlue,
    screenBgColorCode: SecondaryColour.NightDark,
    multipleBadgeModalText: 'More than one badge at once. You earned every one of them!',
    multipleBadgeModalAnimationUrl: SEVERAL_BADGES,
  },
};
