/*
 * Shows the first card that `useContentCardCarousel` gives for a location, logs its impression and
 * opens its target on a press. The card's own `ui_type` decides between a `DetailedSquareBanner`
 * and a plain picture with an optional button and a dismiss button. Closing dispatches the
 * dismissal, and the card is hidden once its id is among the hook's `dismissedContentCards`.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { PictureBox } from '@/components/cards/PictureBox';
import { DismissButton } from '@/components/small/DismissButton';
import { CONTENT_CARD_TYPE } from '@/constants/contentModel';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Styles } from '@/design/styles';
import { logContentCardImpression } from '@/services/messaging/contentCards';
import { onDismissBrazeContentCard } from '@/services/profile/onDismissBrazeContentCard';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { DetailedSquareBanner } from './DetailedSquareBanner';
import { handleBrazeContentCardWorkoutPressed } from './openContentCard';
import { useContentCardCarousel } from './useContentCardCarousel';

type ContentCardBannerProps = {
  location?: string;
  navigation: Navigation;
  style?: StyleProp<ViewStyle>;
};

/** The first card of a place. Once she has closed it, its place stays empty. */
export function ContentCardBanner({ location, navigation, style }: ContentCardBannerProps) {
  const dispatch = useAppDispatch();
  const { featuredAppContentCardData, dismissedContentCards } = useContentCardCarousel(location);
  // An empty list leaves `item` undefined, and with it `card`, so the effect and the return below
  // both have to check for it.
  const [item] = featuredAppContentCardData;
  const card = item?.contentCard;

  // Has to stay above the early return, as hooks must run in the same order on every render. It
  // depends on the card object, so a new object with the same id is logged again.
  useEffect(() => {
    if (card) logContentCardImpression(card);
  }, [card]);

  // A dismissed card is not replaced by the next one: with A and B in the list and A dismissed,
  // nothing is drawn as long as A comes first.
  if (!card || dismissedContentCards.includes(card.id)) return null;
  const { type, ui_type, title, action_button_text: label } = card.extras;
  // Builds the press handler without running it; picture, button and detailed banner share it.
  const open = handleBrazeContentCardWorkoutPressed(navigation, item);
  if (ui_type === CONTENT_CARD_TYPE.DetailedSquareBanner) {
    return <DetailedSquareBanner appContentCard={item} onPress={open} style={style} />;
  }

  return (
    <View style={style}>
      <CardTouchable
        testID={`${location}-${type}`}
        aria-label={title ?? label}
        activeOpacity={0.8}
        onPress={open}
      >
        <PictureBox
          url={card.image}
          height={Styles.cardBannerRegular.height}
          style={styles.picture}
        />
      </CardTouchable>
      {label && (
        <Button
          label={label}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Small}
          onPress={open}
          style={styles.button}
        />
      )}
      <DismissButton
        aria-label={ButtonText.CLOSE}
        onPress={() => dispatch(onDismissBrazeContentCard(card.id))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 16 },
  button: { position: 'absolute', left: 10, bottom: 10 },
});
