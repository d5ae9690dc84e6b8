import { StyleSheet, View } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';

/** Where the dot lies in its marker. */
export const DOT = { top: 14, size: 12 };

type WeeklyPlannerDayMarkerProps = {
  /** "Mon" */
  title: string;
  today?: boolean;
  /** Something is planned. */
  workout?: boolean;
  /** Nobody knows yet whether something is. */
  coming?: boolean;
  fillTheme?: string;
};

/** A day of a week, as a dot on a line. */
export const WeeklyPlannerDayMarker = ({
  title,
  today,
  workout,
  coming,
  fillTheme,
}: WeeklyPlannerDayMarkerProps) => {
  const colour = fillTheme ?? PrimaryColour.White;
  const inside = fillTheme ? PrimaryColour.White : PrimaryColour.ActiveBlue;
  return (
    <View style={styles.day}>
      <View style={styles.arrow}>
        {today && <SvgIcons type={ICON_TYPE.ArrowDown} width={12} height={12} fill={colour} />}
      </View>
      <View
        style={[
          styles.dot,
          { borderColor: colour, backgroundColor: workout ? colour : inside },
          coming && styles.coming,
        ]}
      />
      <AppText
        text={title}
        uppercase
        fontSize={FONT_SIZE.Xxxs}
        weight={WEIGHT.SemiBold}
        letterSpacing={LETTER_SPACING.Low}
        color={colour}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  day: { width: 36, alignItems: 'center' },
  arrow: { height: DOT.top },
  dot: {
    width: DOT.size,
    height: DOT.size,
    marginBottom: 6,
    borderRadius: DOT.size / 2,
    borderWidth: 2,
  },
  coming: { borderColor: GraysColour.LighterGray, backgroundColor: GraysColour.LighterGray },
});
