/*
 * Translates a content card into the props of `ActionCard`, which does all the drawing.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { ImmutableText } from '@/constants/texts';
import type { AppContentCardData } from '@/services/messaging/contentCards';
import { ActionCard } from './ActionCard';

type DetailedSquareBannerProps = {
  appContentCard?: AppContentCardData | null;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A card that tells more than a banner does. */
export function DetailedSquareBanner({
  appContentCard,
  onPress,
  style,
}: DetailedSquareBannerProps) {
  // Callers may pass null or nothing and get an empty place.
  if (!appContentCard) return null;
  const { contentCard, extraData } = appContentCard;
  const { title, subtitle, subsection_bg_colour, ...extras } = contentCard.extras;
  // The image from `extraData` goes before the card's own, and `||` also skips an empty string.
  // The height follows the screen: a width of 396 gives 396 / 2.2 = 180.
  return (
    <ActionCard
      imageUrl={extraData?.image || contentCard.image}
      imageHeight={DeviceWidth / 2.2}
      title={title}
      subtitle={subtitle}
      color={subsection_bg_colour}
      actionLabel={extras.action_button_text || ImmutableText.VIEW}
      actionColor={extras.action_button_bg_colour}
      onPress={onPress}
      style={style}
    />
  );
}
