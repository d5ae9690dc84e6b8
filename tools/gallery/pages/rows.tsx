/*
 * Collects the list rows used for workouts, meals, ingredients, settings and the community in one
 * long column under headings. Everything is fixed sample data and the handlers do nothing, so a
 * press changes no value on this page. Rows of one kind are repeated with different flags, to show
 * the states next to each other.
 */
import { StyleSheet, View } from 'react-native';
import { ListItemWorkoutSimple } from '@/catalogue/older/ListItemWorkoutSimple';
import { ListItemThread } from '@/community/rows/ListItemThread';
import { ListItem } from '@/components/rows/ListItem';
import { ListItemShadow } from '@/components/rows/ListItemShadow';
import { ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { AppText, H3, WEIGHT } from '@/design/text';
import { ListItemIngredient } from '@/nutrition/meal/ListItemIngredient';
import { ListItemMeal } from '@/nutrition/older/ListItemMeal';
import { ListItemEditIngredient, ListItemEditMethod } from '@/nutrition/older/recipeEditingRows';
import { ListItemWorkoutInProgress } from '@/player/deck/ListItemWorkoutInProgress';
import { ListItemMenu } from '@/profile/hub/ListItemMenu';
import { NotifSettingItem } from '@/profile/notifications/NotifSettingItem';
import { ListItemSelect } from '@/programs/overview/ListItemSelect';

/**
 * Root of the sample media; the covers and the exercise video below are built from it, so a move
 * of the media server is one edit here.
 */
const media = 'http://localhost:4000/media';
const workout = `${media}/covers/tall/ocean/woman-lifting-weights-medium.png`;
/**
 * Used twice, in a plain row and in the shadowed card at the end, so the two can be compared with
 * the same picture.
 */
const yoga = `${media}/covers/tall/night/woman-in-lotus-position-light.png`;
/**
 * ListItem takes this address as a bare string, while ListItemSelect is given it wrapped as an
 * object with a uri.
 */
const run = `${media}/covers/tall/blush/woman-running-medium-light.png`;
/**
 * Shaped like a meal, not like an address, because the meal rows receive it as the meal inside
 * mealItem.
 */
const pancakes = { thumbnail: `${media}/covers/square/cream/pancakes_blueberries.png` };
/**
 * Differs from the pancakes by is_new as well, so one of the two meals with a picture carries that
 * mark.
 */
const salad = { thumbnail: `${media}/covers/square/sand/green-salad_avocado.png`, is_new: true };
/**
 * One shared function that ignores its arguments, so it fits callbacks with different parameters,
 * from onPress to onSettingChanged.
 */
const nothing = () => {};

/**
 * The very long exercise title is there to see how a row copes with text that can't fit on one
 * line. The disabled row and the one with a disabled add button have no onPress, unlike the other
 * workout rows. Meal rows come as plan meals, as an empty plan slot and as search results, and the
 * two search results have no mealItem. In the thread, tag 1 has to match the id of an entry in
 * forumTags, here "Wins". The second notification row leaves state out, so it shows the unset
 * form.
 */
export const Page = () => (
  <View style={styles.page}>
    <H3 text="Workouts" style={styles.title} />
    <ListItem
      itemMeta="Day 1"
      itemTitle="Lower Body Power"
      itemImage={workout}
      completed
      onPress={nothing}
    />
    <ListItem
      itemMeta="Day 2"
      itemTitle="Stretch & Recover"
      optionalText="Optional"
      itemImage={yoga}
      completed
      workoutColor="CHALLENGE"
      onPress={nothing}
    />
    <ListItem
      itemMeta="Day 3"
      itemTitle="Dumbbell Romanian Deadlift into a Bent-Over Row with a Pause"
      subLabel="Nevra · 45 mins"
      itemImage={run}
      isNew
      onPress={nothing}
    />
    <ListItem itemTitle="Beginner" disabledText="- Current Plan" disabled hideImage />
    <ListItem
      itemTitle="Sumo Squat"
      subLabel="3 sets of 12"
      showAddButton
      hideChevron
      onPress={nothing}
    />
    <ListItem itemTitle="Plank" itemMeta="Core" showAddButton addButtonDisabled hideChevron />
    <ListItemSelect itemMeta="Day 1" itemTitle="Full Body Burn" isSelected onPress={nothing} />
    <ListItemSelect
      itemMeta="Day 2"
      itemTitle="Interval Run"
      itemImage={{ uri: run }}
      optionalText="Optional"
      completed
      onPress={nothing}
    />
    <ListItemWorkoutInProgress
      itemMeta="12 reps"
      itemTitle="Goblet Squat"
      itemVideo={`${media}/moves/derud/gobletSquat.mp4`}
      itemTimer={<AppText text="0:24" weight={WEIGHT.SemiBold} />}
      itemTimerButton={<ButtonIconCircle icon={ICON_TYPE.Pause} iconSize={ICON_SIZE.S} />}
      onPress={nothing}
    />

    <H3 text="Meals" style={styles.title} />
    <ListItemMeal
      meal
      mealItem={{ meal: pancakes }}
      mealType="Breakfast"
      itemTitle="Oat Pancakes with Blueberries"
      mealPlanMeal
      isEaten
      isFavourite
    />
    <ListItemMeal
      meal
      mealItem={{ meal: salad }}
      mealType="Lunch"
      itemTitle="Green Goodness"
      mealPlanMeal
      displayVerified
    />
    <ListItemMeal mealType="Dinner" mealPlanMeal Empty />
    <ListItemMeal meal mealType="Snack" itemTitle="My Own Smoothie" searchResult displayVerified />
    <ListItemMeal meal mealType="Snack" itemTitle="Hummus and Carrots" searchResult showAddButton />

    <H3 text="Ingredients" style={styles.title} />
    <ListItemIngredient index={0} itemTitle="Rolled oats" amountForServingSize="60 g" />
    <ListItemIngredient
      index={1}
      itemTitle="Unsweetened almond milk"
      amountForServingSize="120 ml"
      hasAlternative
    />
    <ListItemEditIngredient itemTitle="Wholegrain Rice" />
    <ListItemEditMethod itemTitle="1. Chop your onion and garlic" />

    <H3 text="Settings" style={styles.title} />
    <ListItemMenu
      itemTitle="Program"
      itemRight={<AppText text="Beginner" weight={WEIGHT.SemiBold} />}
      onPress={nothing}
    />
    <ListItemMenu itemTitle="Water intake" onPress={nothing} />
    <NotifSettingItem
      type="REPLY"
      setting={{ description: 'Someone replies to my post' }}
      state
      onSettingChanged={nothing}
    />
    <NotifSettingItem
      type="LIKE"
      setting={{ description: 'Someone likes my post' }}
      onSettingChanged={nothing}
    />

    <H3 text="More" style={styles.title} />
    <ListItemThread
      forumTags={[{ id: 1, name: 'Wins' }]}
      item={{
        title: 'First pull-up after nine weeks!',
        tag: 1,
        created_at: '2026-02-03T18:05:00',
        num_likes: 48,
        num_comments: 12,
        liked_by_user: true,
        author: {
          username: 'Mara Lind',
          forum_tagline: 'Community Team',
          completed_guide_workouts_count: 64,
        },
      }}
    />
    <ListItemWorkoutSimple itemTitle="Workout" />
    <ListItemShadow
      itemTitle="On a card"
      itemMeta="Week 2"
      itemImage={yoga}
      containerStyle={{ margin: 10 }}
    />
  </View>
);

/**
 * Heading margins add to the page padding: 10 and 10 put a heading 20 from the side, and the first
 * one starts 20 plus 24, so 44, from the top. The shadowed card reaches the same 20 through its
 * own margin of 10.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 20, paddingHorizontal: 10 },
  title: { marginTop: 24, marginBottom: 8, marginHorizontal: 10 },
});
