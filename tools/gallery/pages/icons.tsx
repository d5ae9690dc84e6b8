/*
 * Draws the icon set in three groups: logos, the available sizes, and every entry of the icon type
 * table with its name beneath. The last two groups are read from the exported tables, so additions
 * there appear without a change here. The page has no state.
 */
import { StyleSheet, View } from 'react-native';
import {
  CalendarOutlineIcon,
  ICON_SHAPE,
  ICON_SIZE,
  ICON_TYPE,
  PlusCircleIcon,
  SelectArrowIcon,
  SvgIcons,
} from '@/design/icons';
import { AppText, FONT_SIZE, H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

const { ActiveBlue, Midnight, White } = PrimaryColour;
/**
 * The const assertion keeps the two literal types instead of widening them to a general array.
 */
const LOGOS = [ICON_TYPE.TextLogo, ICON_TYPE.FullLogo] as const;

/**
 * A size serves as the React key in the second group, so two size names with the same value would
 * clash. In the last group the key is the entry's name, which is unique within an object.
 */
export const Page = () => (
  <View style={styles.page}>
    <H3>Logos</H3>
    <View style={styles.row}>
      {LOGOS.map((type) => (
        <SvgIcons key={type} type={type} shape={ICON_SHAPE.Rect} fill={ActiveBlue} />
      ))}
      <SvgIcons type={ICON_TYPE.IconLogo} size={ICON_SIZE.L} />
      <SvgIcons type={ICON_TYPE.PlusLogo} size={ICON_SIZE.L} />
    </View>
    <View style={[styles.row, styles.dark]}>
      <SvgIcons type={ICON_TYPE.FullLogo} width={260} height={56} fill={White} />
    </View>
    <H3>Sizes</H3>
    <View style={styles.row}>
      {Object.values(ICON_SIZE).map((size) => (
        <SvgIcons key={size} type={ICON_TYPE.Workout} size={size} />
      ))}
      <PlusCircleIcon />
      <SelectArrowIcon />
      <CalendarOutlineIcon fill={Midnight} />
    </View>
    <H3>All by name</H3>
    <View style={styles.grid}>
      {Object.entries(ICON_TYPE).map(([name, type]) => (
        <View key={name} style={styles.cell}>
          <SvgIcons type={type} />
          <AppText text={name} fontSize={FONT_SIZE.Xxxs} numberOfLines={1} />
        </View>
      ))}
    </View>
  </View>
);

/**
 * Cells of 20% put five in a row. The grid sets only a rowGap, since a gap between columns would
 * push the total over 100% and wrap the fifth cell.
 */
const styles = StyleSheet.create({
  page: { padding: SPACING.Xs, gap: SPACING.Xs },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.Xs },
  dark: { padding: SPACING.M, justifyContent: 'center', backgroundColor: Midnight },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACING.Xs },
  cell: { width: '20%', alignItems: 'center', gap: SPACING.Xxxxs },
});
