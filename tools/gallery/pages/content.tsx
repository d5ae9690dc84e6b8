/*
 * Shows content cards, section layouts and links together, fed by a handful of sample records. The
 * first part loops over the registry of appearances, so a new entry there turns up here without an
 * edit; the rest is written out by hand. The whole page sits under the store's provider, so
 * components that read the store find one. Presses lead to an empty handler where one is passed.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { BlueBand } from '@/components/small/BlueBand';
import { ContentCardMealTile } from '@/content/cards/ContentCardMealTile';
import { ContentCardTile } from '@/content/cards/ContentCardTile';
import { DetailedSquareBanner } from '@/content/cards/DetailedSquareBanner';
import { TopPickList } from '@/content/cards/TopPicks';
import { ViewAllLink } from '@/content/cards/ViewAllLink';
import { APPEARANCES } from '@/content/items/appearances';
import { BoxedRows } from '@/content/items/BoxedRows';
import type { DrawableItem } from '@/content/items/convertSanityItemToGenericSectionItem';
import { ReferralCta } from '@/content/sections/ReferralCta';
import { ARROW_POS, SectionViewAllLink } from '@/content/sections/SectionViewAllLink';
import { SectionWrapper } from '@/content/sections/SectionWrapper';
import { SPACING } from '@/design/theme';
import type { AppContentCardData } from '@/services/messaging/contentCards';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';

/**
 * Takes the path below the covers folder without its extension: 'wide/blush/x' becomes
 * '.../media/covers/wide/blush/x.png'. Adding '.png' to the argument would double it.
 */
const cover = (name: string) => `http://localhost:4000/media/covers/${name}.png`;
/**
 * An empty object under a cast, enough to satisfy the prop type while drawing. It carries no
 * methods, so reading one from it gives undefined.
 */
const navigation = {} as Navigation;
const nothing = () => {};

/**
 * The full case: the optional texts, picture, favourite mark and featured icon are set together,
 * so a layout can be judged with everything in place.
 */
const item: DrawableItem = {
  title: 'Lower Body Power',
  subtitle: 'Derud & Nevra | 30-40 mins',
  extraTitle: 'Intermediate',
  imageUrl: cover('tall/ocean/woman-lifting-weights-medium_fire'),
  isFavourite: true,
  featuredIcon: { bgColor: '#FF643C', fillColor: '#FFFFFF', icon: 'TrophyIcon' },
  onPress: nothing,
};
/**
 * The opposite case, with only a title and a handler. The title is long on purpose, to show how
 * each appearance wraps or cuts it.
 */
const bare: DrawableItem = { title: 'A title that is long enough for two lines', onPress: nothing };

const card: AppContentCardData = {
  contentCard: {
    id: 'pull-up',
    image: cover('wide/blush/green-salad_lemon_avocado'),
    extras: { title: 'Eat to last', subtitle: 'Breakfast', action_button_text: 'Read' },
  },
};
/**
 * Spreads the card first and then adds extraData, so both records share one contentCard object,
 * including the id 'pull-up'. A change to the card's texts or picture shows in both.
 */
const workout = {
  ...card,
  extraData: {
    id: 1,
    name: 'Shoulders & Arms',
    image: cover('tall/night/woman-in-lotus-position-light'),
    trainer: { first_name: 'Coria' },
    difficulty: 'BEGINNER_INTERMEDIATE',
  },
};

/**
 * Each name is both the React key and the subtitle of a meal tile, so the names must stay
 * distinct.
 */
const diets = ['STANDARD', 'VEGETARIAN', 'VEGAN', 'PESCATARIAN', 'KETO'];

/**
 * Entries of the registry without a look are skipped. For the others, the look's Layout receives
 * three views: the full item, the bare one, and a null item with isLoading. The views are passed
 * as an array, hence their keys. Among the meal tiles only 'KETO' gets an undefined uri, which
 * shows the tile without a picture beside four that have one.
 */
export const Page = () => (
  <Provider store={store}>
    <View style={styles.page}>
      {Object.entries(APPEARANCES).map(([name, look]) =>
        look ? (
          <SectionWrapper key={name} navigation={navigation} title={name} noSideMargin>
            <look.Layout
              items={[
                <look.View key="item" item={item} />,
                <look.View key="bare" item={bare} />,
                <look.View key="loading" item={null} isLoading />,
              ]}
            />
          </SectionWrapper>
        ) : null,
      )}
      <View style={styles.inset}>
        <DetailedSquareBanner appContentCard={card} onPress={nothing} />
        <DetailedSquareBanner appContentCard={workout} onPress={nothing} />
        <BoxedRows>
          <TopPickList topPickListData={[card, workout]} onItemPress={nothing} />
        </BoxedRows>
        <BlueBand />
        <View style={styles.row}>
          <ContentCardTile
            uri={card.contentCard.image}
            cardTitle="Eat to last"
            subTitle="Breakfast"
            isNew
            canShowNewLabel
            height={130}
            width={150}
          />
          <ContentCardTile cardTitle="Without a picture" height={130} width={150} />
        </View>
        <View style={styles.row}>
          {diets.map((diet) => (
            <ContentCardMealTile
              key={diet}
              uri={diet === 'KETO' ? undefined : card.contentCard.image}
              cardTitle="Green goodness"
              subTitle={diet}
              height={130}
              width={150}
            />
          ))}
        </View>
        <ReferralCta navigation={navigation} label="Train with a friend" buttonLabel="Invite" />
        <ReferralCta navigation={navigation} bgColor="#008CAA" />
        <View style={styles.row}>
          <SectionViewAllLink onPress={nothing} />
          <SectionViewAllLink onPress={nothing} arrowPos={ARROW_POS.Left} iconFill="#FF643C" />
          <ViewAllLink onPress={nothing} />
        </View>
      </View>
    </View>
  </Provider>
);

const styles = StyleSheet.create({
  page: { paddingVertical: SPACING.S },
  inset: { gap: SPACING.S, marginHorizontal: SPACING.S },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.Xs },
});
