/*
 * Shows two scrolling screens with a picture at the top, one above the other, each in a frame the
 * size of a phone. The first is a list of weeks with workouts under a program header; the second
 * is free content with text laid over its picture. Both get their parts through render functions,
 * and their buttons lead to an empty handler.
 */
import { StyleSheet, View } from 'react-native';
import { ParallaxHeroScrollView } from '@/components/overview/ParallaxHeroScrollView';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { ListItem } from '@/components/rows/ListItem';
import { H1, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { range } from '@/helpers/lists';
import { ProgramWorkoutsWeekTitle } from '@/programs/overview/ProgramWorkoutsWeekTitle';
import { TitleWithDescription } from '@/programs/overview/TitleWithDescription';

const covers = 'http://localhost:4000/media/covers/tall';
const nothing = () => {};
/**
 * The name fills the header's title, and the one picture serves both the top of the list and each
 * workout row.
 */
const program = {
  name: 'Strong From Start',
  image: `${covers}/ocean/woman-lifting-weights-medium_fire.png`,
};
/**
 * The week's text is also its list key, so the entries must differ. Four weeks of three days give
 * twelve workout rows, enough to scroll.
 */
const weeks = ['Week 1', 'Week 2', 'Week 3', 'Week 4'];
/**
 * Used as keys within one week, where they are unique; repeating them in the next week is no
 * clash, because keys count among siblings only.
 */
const days = ['Lower Body', 'Upper Body', 'Full Body'];

/** Scroll them: the pictures make way. */
export const Page = () => (
  <View style={styles.page}>
    <View style={styles.phone}>
      <ParallaxOverviewList
        workout={program}
        listData={weeks}
        keyExtractor={(week) => week}
        renderFlatlistItem={({ item }) => (
          <View style={styles.week}>
            <ProgramWorkoutsWeekTitle title={item} />
            {days.map((day) => (
              <ListItem
                key={day}
                itemTitle={day}
                itemMeta="Day 1"
                itemImage={program.image}
                onPress={nothing}
              />
            ))}
          </View>
        )}
        renderListHeaderComponent={() => (
          <TitleWithDescription
            title={program.name}
            subtitle="With Derud"
            difficulty="INTERMEDIATE"
            description="Twelve weeks of lifting in three phases."
          />
        )}
        goBack={nothing}
        onHeaderRightPressed={nothing}
        displayFavouriteIcon
        canShowMoreAction
        isPlannedWorkout
        primeAction={{ label: 'Change Program', onPress: nothing }}
      />
    </View>
    <View style={styles.phone}>
      <ParallaxHeroScrollView
        data={{ name: 'Core Club', image: `${covers}/night/woman-gesturing-ok-light_sparkles.png` }}
        goBack={nothing}
        navTheme
        workoutColour="GUIDE_CHALLENGE"
        renderHeroImageOverlay={() => (
          <View style={styles.overlay}>
            <H1 text="Choose a challenge" color={PrimaryColour.White} />
          </View>
        )}
        renderContent={() => (
          <View style={styles.week}>
            {range(30).map((day) => (
              <H2 key={day} text={`Day ${day + 1}`} />
            ))}
          </View>
        )}
      />
    </View>
  </View>
);

/**
 * The fixed height of 820 gives each scroll view a bounded window to scroll inside, and the hidden
 * overflow keeps its moving picture from spilling over the neighbouring frame. The overlay fills
 * its parent so that flex-end can set the heading at the bottom.
 */
const styles = StyleSheet.create({
  page: { gap: SPACING.M },
  phone: { height: 820, overflow: 'hidden' },
  week: { paddingHorizontal: SPACING.Xs },
  overlay: { flex: 1, justifyContent: 'flex-end', padding: SPACING.Xs },
});
