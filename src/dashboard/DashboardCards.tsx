import { StyleSheet } from 'react-native';
import { CONTENT_CARD_LOCATION, CONTENT_CARD_TYPE } from '@/constants/contentModel';
import { BrazeContentCardSection } from '@/content/cards/BrazeContentCardSection';
import { SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';

const PLACES = {
  top: {
    location: CONTENT_CARD_LOCATION.DashboardBannerTop,
    contentCardType: CONTENT_CARD_TYPE.Banner,
  },
  forYou: {
    location: CONTENT_CARD_LOCATION.DashboardForYou,
    contentCardType: CONTENT_CARD_TYPE.HorizontalListCarouselCommon,
  },
};

/** What the marketing team has for her. */
export const DashboardCards = ({
  navigation,
  place,
}: {
  navigation: Navigation;
  place: keyof typeof PLACES;
}) => (
  <BrazeContentCardSection
    navigation={navigation}
    {...PLACES[place]}
    layoutStyle={styles.inset}
    carouselLayoutStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  inset: { marginHorizontal: SPACING.S },
  // Such a row has margins of its own, a little narrower.
  row: { marginLeft: SPACING.S - 15 },
});
