/*
 * Draws a sample page of small list and selection components, with fixed data written into the
 * markup. The page holds no state and passes no handlers, so what is selected, disabled or new is
 * settled by the props given here. The two portrait addresses built at the top serve both the
 * round trainer pictures and the wider trainer rows.
 */
import { StyleSheet, View } from 'react-native';
import { WorkoutCategoryList } from '@/catalogue/older/WorkoutCategoryList';
import { CircleTextSmall } from '@/components/chips/CircleTextSmall';
import { ListItemEquipment } from '@/components/chips/ListItemEquipment';
import { TrainerImage } from '@/components/chips/TrainerImage';
import { TrainerOverviewListItem } from '@/components/chips/TrainerOverviewListItem';
import { CharCircleSmall } from '@/programs/customise/CharCircleSmall';
import { RoundEdgeSelectText } from '@/programs/customise/RoundEdgeSelectText';

/**
 * The shared root of the picture addresses below. They resolve only while a media server answers
 * on port 4000 of the same machine.
 */
const covers = 'http://localhost:4000/media/covers';
const derud = `${covers}/portrait/ocean/woman-medium.png`;
const nevra = `${covers}/portrait/lagoon/woman-dark.png`;

/**
 * Letters repeat in 'MTWTFSS', so the key joins the letter with its index: the two Ts become 'T1'
 * and 'T3', where a bare letter would give duplicate keys. Index 2, the W, is selected, and
 * indexes 5 and 6, both S, are disabled. In the next row the number 3 stands among strings to show
 * that a numeric text is accepted too.
 */
export const Page = () => (
  <View style={styles.page}>
    <View style={styles.row}>
      {[...'MTWTFSS'].map((day, index) => (
        <CharCircleSmall
          key={`${day}${String(index)}`}
          char={day}
          isSelected={index === 2}
          disabled={index > 4}
        />
      ))}
    </View>
    <View style={styles.row}>
      {['Beginner', 'Intermediate', 'Advanced', 3].map((text, index) => (
        <RoundEdgeSelectText key={text} text={text} isSelected={index === 1} />
      ))}
      <RoundEdgeSelectText text="1st trimester" size="small" />
      <RoundEdgeSelectText text="2nd trimester" size="small" isSelected />
    </View>
    <View style={styles.row}>
      <ListItemEquipment itemTitle="Dumbbells" />
      <ListItemEquipment
        itemTitle="Resistance band"
        itemImage={`${covers}/square/ice/droplet.png`}
      />
    </View>
    <View style={styles.row}>
      <TrainerImage trainer={{ first_name: 'DERUD', last_name: 'Corvel', image_profile: derud }} />
      <TrainerImage trainer={{ first_name: 'Nevra', last_name: 'Temba', image_profile: nevra }} />
      <CircleTextSmall text1={12} text1Subtext="kg" text2="Goblet" text3="Squat" />
      <CircleTextSmall text1={3} text2="Rounds" />
    </View>
    <TrainerOverviewListItem
      title="Derud Corvel"
      subTitle="Strength"
      subTitleSuffix="BEGINNER"
      uri={{ uri: derud }}
      isNew
    />
    <TrainerOverviewListItem
      title="Nevra Temba"
      subTitle="Rowing"
      uri={{ uri: nevra }}
      selected
      selectedSuffix="Current"
    />
    <WorkoutCategoryList
      title="Categories"
      subtitle="Pick what you feel like today"
      workoutList={[
        { name: 'Cardio Workouts', image: `${covers}/wide/flame/woman-bouncing-ball-medium.png` },
        {
          name: 'Stretch & Recover',
          image: `${covers}/wide/night/woman-in-lotus-position-light.png`,
        },
        { name: 'Running', image: `${covers}/wide/blush/woman-running-medium-light.png` },
      ]}
      style={{ paddingHorizontal: 0 }}
    />
  </View>
);

/**
 * Rows wrap, so chips that do not fit the width move to a new line instead of being squeezed.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
});
