import { StyleSheet, View } from 'react-native';
import { PictureShade } from '@/components/small/PictureShade';
import { DeviceWidth } from '@/constants/appConstants';
import { CompletionTickAnimation } from '@/dashboard/panel/CompletionTickAnimation';
import { DOT, WeeklyPlannerDayMarker } from '@/dashboard/panel/WeeklyPlannerDayMarker';
import { Gradient } from '@/design/Gradient';
import { ICON_TYPE, MedalIcon, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { SamplePicture } from './SamplePicture';

const { White } = PrimaryColour;

/** The days of the sample week on which something is planned. */
const WEEK = { mon: true, tue: false, wed: true, thu: true, fri: false, sat: true, sun: false };

export const TutorialPlannerCard = () => (
  <Gradient direction="diagonal" style={[styles.card, styles.planner]}>
    <View style={styles.row}>
      {[1, 2, 3, 4, 5].map((place) => (
        <View key={place} style={styles.tick}>
          <CompletionTickAnimation completed={place <= 3} width={22} />
        </View>
      ))}
      <AppText text="Weekly Planner" weight={WEIGHT.Bold} color={White} style={styles.last} />
      <SvgIcons type={ICON_TYPE.ArrowRight} width={14} height={14} fill={White} />
    </View>
    <View style={styles.row}>
      <MedalIcon width={20} height={20} fill={White} />
      <AppText text="2" weight={WEIGHT.Bold} color={White} />
      <AppText text="New PB's" color={White} />
    </View>
    <View style={styles.week}>
      <View style={styles.axis} />
      {Object.entries(WEEK).map(([day, workout]) => (
        <WeeklyPlannerDayMarker key={day} title={day} today={day === 'mon'} workout={workout} />
      ))}
    </View>
  </Gradient>
);

type PictureCardProps = { cardTitle: string; imageSource?: number };

export const TutorialWorkoutCard = ({
  cardTitle,
  imageSource = require('@/images/full-body.jpg'),
}: PictureCardProps) => (
  <SamplePicture source={imageSource} style={[styles.card, styles.workout]}>
    <PictureShade />
    <H3 text={cardTitle} color={White} />
    <Gradient direction="horizontal" style={styles.pill}>
      <AppText
        text="Let's go!"
        uppercase
        weight={WEIGHT.Bold}
        fontSize={FONT_SIZE.S}
        color={White}
      />
    </Gradient>
  </SamplePicture>
);

type TutorialContentCardProps = { cardTitle: string; contentImage: number; isActive?: boolean };

export const TutorialContentCard = ({
  cardTitle,
  contentImage,
  isActive,
}: TutorialContentCardProps) => (
  <View style={styles.meal}>
    <SamplePicture source={contentImage} style={[styles.card, styles.mealPicture]}>
      <PictureShade />
    </SamplePicture>
    <AppText
      text={cardTitle}
      weight={WEIGHT.SemiBold}
      color={isActive ? White : PrimaryColour.Midnight}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden' },
  planner: { gap: SPACING.Xxs, padding: SPACING.Xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
  // Done ones have the colour of the card.
  tick: { width: 26, height: 26, padding: 2, borderRadius: 13, backgroundColor: White },
  last: { marginLeft: 'auto' },
  week: { flexDirection: 'row', justifyContent: 'space-between' },
  axis: {
    position: 'absolute',
    top: DOT.top + DOT.size / 2,
    right: 18,
    left: 18,
    height: 1,
    backgroundColor: White,
  },
  workout: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    height: 155,
    padding: SPACING.Xs,
  },
  pill: { justifyContent: 'center', height: 30, paddingHorizontal: SPACING.Xs, borderRadius: 15 },
  meal: { width: DeviceWidth / 2, gap: SPACING.Xxxxs, paddingRight: SPACING.Xs },
  mealPicture: { height: 130 },
});
