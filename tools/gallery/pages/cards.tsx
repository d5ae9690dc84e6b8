/*
 * Shows cards for workouts, plans, meals and other content with fixed data, many of them in
 * contrasting cases: with and without a picture, new or completed, with all details or just a few,
 * with a short name or one that has to wrap. A header in a box of fixed height comes first, and
 * the cards follow in a padded column. The page keeps no state and its handlers do nothing, so a
 * press changes none of the data that is passed in.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { OnDemandWorkoutCard } from '@/catalogue/classes/OnDemandWorkoutCard';
import { WorkoutGroupHeader } from '@/catalogue/groups/WorkoutGroupHeader';
import { ContentCardCategory } from '@/catalogue/older/ContentCardCategory';
import { VerticalTileButtonCard } from '@/catalogue/older/VerticalTileButtonCard';
import { WorkoutOverviewCard } from '@/catalogue/older/WorkoutOverviewCard';
import {
  ContentCard,
  ContentCardFlex,
  ContentCardPlan,
  ContentCardPost,
  ContentCardTall,
  ContentCardVerticalCard,
  NoMealPlan,
} from '@/components/cards/pictureCards';
import { ContentCardChoosePlan, ContentCardStartPlan } from '@/components/cards/planPanels';
import { WorkoutOverviewHeader } from '@/components/cards/WorkoutOverviewHeader';
import { ContentCardMeal } from '@/profile/history/ContentCardMeal';
import { ContentCardAddProgressPhoto } from '@/profile/progress/ContentCardAddProgressPhoto';
import { PlanOverviewCard } from '@/programs/older/PlanOverviewCard';
import { WorkoutContainerCard } from '@/programs/older/WorkoutContainerCard';

/**
 * For photographs, browserOptions leads this address to the back end that the gallery starts on a
 * free port. With --open the gallery starts none, so the pictures appear only if a back end
 * already runs on port 4000.
 */
const covers = 'http://localhost:4000/media/covers';
/**
 * Used in four places, from the header to a small content card, which shows how the same picture
 * is cropped in each.
 */
const strength = `${covers}/tall/ocean/woman-lifting-weights-medium.png`;
const dance = `${covers}/tall/lagoon/woman-dancing-dark_party-popper_musical-notes.png`;
/**
 * Goes to the cards with less data, such as the workout without a trainer and the plan without a
 * description.
 */
const yoga = `${covers}/tall/night/woman-in-lotus-position-light_sun.png`;
/**
 * Stands in five cards of different shapes, one of them vertical, so a wide picture is also seen
 * where it doesn't fit by nature.
 */
const rowing = `${covers}/wide/lagoon/woman-rowing-boat-dark.png`;
const pancakes = `${covers}/wide/cream/pancakes_blueberries.png`;
const paella = `${covers}/wide/blush/shallow-pan-of-food_tomato.png`;
/**
 * Given where a card should have an action. The second PlanOverviewCard leaves onMoreAction out,
 * so the card is seen both with and without it.
 */
const nothing = () => {};
/**
 * Long enough to wrap over several lines at phone width. Only the first PlanOverviewCard gets it;
 * the second shows the card without a description.
 */
const description =
  'Six weeks for a strong back and steady legs. You train three times a week, with dumbbells or with what you find at home, and every second Sunday you measure how far you have come.';

/**
 * A workout with all the details that this page gives to OnDemandWorkoutCard. The second such card
 * has only a name, a picture and a duration, and is no favourite, so a change to the card must
 * hold up without trainer, category and difficulty.
 */
const cardio = {
  name: 'Cardio Party',
  image: dance,
  trainer: { first_name: 'Nevra' },
  category: { name: 'Cardio' },
  difficulty: 'BEGINNER_INTERMEDIATE',
  workout_duration_minutes: 30,
};

/**
 * The scroll value of the header is created in place and driven by nothing, so it stays at 0 and
 * the header is seen as before any scrolling. The header lies outside the padded column and so
 * keeps the full width. The progress photo has a fixed date and not the current time, so that its
 * picture stays the same from one run to the next.
 */
export const Page = () => (
  <View>
    <View style={{ height: 400 }}>
      <WorkoutOverviewHeader
        workout={{ image: strength, is_new: true }}
        overviewScrollY={new Animated.Value(0)}
        workoutCompleted
        displayFavouriteIcon
        isFavourite
        isPlannedWorkout
        canShowMoreAction
        primeAction={{ label: 'Week 2', onPress: nothing }}
      />
    </View>
    <View style={styles.page}>
      <WorkoutGroupHeader
        title="Target Areas"
        subtitle="24 Workouts"
        switchValue
        style={styles.inset}
      />
      <OnDemandWorkoutCard
        workout={cardio}
        toggleFavourite={nothing}
        isFavourite
        fullWidth
        listItem
      />
      <OnDemandWorkoutCard
        workout={{
          name: 'Slow Sunday Stretch for Tired Runners and Everyone Else',
          image: yoga,
          workout_duration_minutes: 20,
        }}
        toggleFavourite={nothing}
        fullWidth
        listItem
      />
      <PlanOverviewCard
        guide={{ name: 'Strong Home', image: strength, description }}
        difficulty="BEGINNER_INTERMEDIATE"
        onMoreAction={nothing}
      />
      <PlanOverviewCard
        guide={{ name: 'Strong from Home with Dumbbells', image: yoga }}
        difficulty="ADVANCED"
      />
      <WorkoutContainerCard
        image={dance}
        title="Express Workouts"
        subtitle="15 MINUTES"
        colorTheme="CARDIO"
      />
      <WorkoutContainerCard title="Trophy" subtitle="challenge" colorTheme="CHALLENGE" />
      <WorkoutOverviewCard
        workout={{ name: 'Lower Body Power', image: strength, is_new: true }}
        weekName="Week 3"
        workoutCompleted
        displayFavouriteIcon
        isPlannedWorkout
      />
      <View style={styles.inset}>
        <ContentCardMeal
          contentImageURL={pancakes}
          cardTitle="Oat Pancakes with Blueberries"
          isNew
        />
      </View>
      <View style={styles.inset}>
        <ContentCardMeal contentImageURL={paella} cardTitle="One-Pan Paella" />
      </View>
      <View style={[styles.inset, styles.row]}>
        <View style={{ flex: 1 }}>
          <ContentCardCategory cardTitle="Cardio" image={rowing} isNew />
        </View>
        <View style={{ flex: 1 }}>
          <ContentCardCategory cardTitle="Mobility" comingSoon />
        </View>
      </View>
      <ContentCardAddProgressPhoto contentImageURL={yoga} date={1757017800} />

      <View style={styles.row}>
        <ContentCard
          contentImageURL={strength}
          cardTitle="Full Body Burn"
          subTitle="Derud"
          doneOverlay
          isNew
        />
        <ContentCardFlex contentImageURL={rowing} cardTitle="Rowing Tabata" />
      </View>
      <View style={styles.row}>
        <ContentCardPost contentImageURL={rowing} cardTitle="How to breathe" />
        <ContentCardTall contentImageURL={dance} />
      </View>
      <View style={styles.inset}>
        <ContentCardPlan
          image={rowing}
          cardTitle="Strong from Home"
          cardSubTitle="Beginner"
          currentGuideWeek={3}
          viewPlan={nothing}
          changePlan={nothing}
        />
      </View>
      <View style={styles.inset}>
        <ContentCardVerticalCard image={rowing} doneOverlay isNew />
      </View>
      <View style={styles.inset}>
        <NoMealPlan cardTitle="Eat well" cardSubTitle="A plan for your week" buttonText="Start" />
      </View>
      <View style={styles.inset}>
        <VerticalTileButtonCard
          cardTitle="Core"
          workOutName="Other Workouts"
          cardDesc="Short and strong"
          isNew
        />
        <VerticalTileButtonCard cardTitle="Legs" workOutName="15 Minute Workouts" />
        <ContentCardChoosePlan choosePlan={nothing} />
        <ContentCardStartPlan />
      </View>
    </View>
  </View>
);

/**
 * An inset adds its 10 to the padding of the page, so on a phone 390 wide such a card gets 390 - 2
 * × 20 = 350. The two category cards share that with a gap of 10 and are 170 wide each. A row
 * without the inset has 370.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 10, paddingBottom: 40 },
  inset: { marginHorizontal: 10 },
  row: { flexDirection: 'row', gap: 10 },
});
