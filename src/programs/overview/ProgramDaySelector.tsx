import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/components/hooks/useNow';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { GuideText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { dayText } from '@/helpers/dates';
import { range } from '@/helpers/lists';
import { CharCircleSmall } from '../customise/CharCircleSmall';

type ProgramDaySelectorProps = {
  onCloseClick: () => void;
  /** Gets the chosen day as YYYY-MM-DD. */
  onJoinClick: (day: string) => void;
  isLoading?: boolean;
  customBtnLabel?: string;
  /** Lets her look at later weeks. */
  enabledWeekChange?: boolean;
};

/** Asks for the day on which a program begins. */
export function ProgramDaySelector({
  onCloseClick,
  onJoinClick,
  isLoading = false,
  customBtnLabel = GuideText.JOIN_THE_PROGRAM,
  enabledWeekChange = true,
}: ProgramDaySelectorProps) {
  const today = useNow();
  const [weeksAhead, setWeeksAhead] = useState(0);
  const [chosen, setSelected] = useState<string>();
  // One that has passed is chosen no more.
  const selected = chosen && chosen >= dayText(today) ? chosen : undefined;
  const start = addDays(today, 7 * weeksAhead);
  const label = [start, addDays(start, 7)].map((date) => format(date, 'do MMMM')).join(' - ');
  const turnTo = (week: number) => {
    setSelected(undefined);
    setWeeksAhead(week);
  };

  return (
    <BottomPopupModal
      title={GuideText.SELECT_START_DATE}
      // What is being saved has to end first.
      onClosePressed={() => isLoading || onCloseClick()}
      noContentMargins
      showShadow
    >
      <AppText
        text={label}
        textAlign="center"
        fontSize={FONT_SIZE.M}
        color={GraysColour.OriginalGray}
      />
      <View style={[styles.week, !enabledWeekChange && styles.alone]}>
        {enabledWeekChange && (
          <Arrow
            icon={ICON_TYPE.ArrowLeft}
            label="Previous week"
            disabled={weeksAhead === 0}
            onPress={() => turnTo(weeksAhead - 1)}
          />
        )}
        {range(7).map((days) => {
          const date = addDays(start, days);
          const day = dayText(date);
          return (
            <View key={day} style={styles.day}>
              <AppText
                text={format(date, 'EEEEEE')}
                uppercase
                fontSize={FONT_SIZE.S}
                color={GraysColour.OriginalGray}
              />
              <CharCircleSmall
                testID={String(date.getDate())}
                aria-label={format(date, 'EEEE do MMMM')}
                char={date.getDate()}
                isSelected={day === selected}
                onPress={() => setSelected(day)}
                noMarginRight
              />
            </View>
          );
        })}
        {enabledWeekChange && (
          <Arrow
            icon={ICON_TYPE.ArrowRight}
            label="Next week"
            onPress={() => turnTo(weeksAhead + 1)}
          />
        )}
      </View>
      <View style={styles.foot}>
        {isLoading ? (
          <LoadingSpinner />
        ) : (
          <Button
            label={customBtnLabel}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            disabled={!selected}
            onPress={() => selected && onJoinClick(selected)}
          />
        )}
      </View>
    </BottomPopupModal>
  );
}

type ArrowProps = { icon: ICON_TYPE; label: string; disabled?: boolean; onPress: () => void };

const Arrow = ({ icon, label, ...press }: ArrowProps) => (
  <Touchable
    {...press}
    aria-label={label}
    hitSlop={SPACING.Xxs}
    activeOpacity={1}
    style={[styles.arrow, press.disabled && styles.faded]}
  >
    <SvgIcons type={icon} size={ICON_SIZE.S} />
  </Touchable>
);

const styles = StyleSheet.create({
  // On the narrowest phones the days just find room.
  week: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.Xxxs,
    paddingVertical: SPACING.S,
  },
  alone: { paddingHorizontal: SPACING.M },
  day: { alignItems: 'center' },
  arrow: { marginBottom: 14 },
  faded: { opacity: 0.3 },
  foot: { paddingHorizontal: SPACING.M },
});
