import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useNow } from '@/components/hooks/useNow';
import { CalendarDayActive, Milestone } from '@/components/small/dayCells';
import { ButtonText, GuideText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { dayText, type Moment, toDate } from '@/helpers/dates';
import { firstDayShown, startDateWeek } from './startDateWeek';
import { type SheetHandle, TrackedBottomSheet } from './TrackedBottomSheet';
import { useEventTrackingForModal } from './useEventTrackingForModal';

export type StartDateSheetHandle = Pick<SheetHandle, 'show' | 'dismiss'> & {
  /** False as soon as the sheet begins to close. */
  isOpen: () => boolean;
  getSelectedDate: () => Date | undefined;
};

type ChoosePlanStartDateProps = {
  ref?: Ref<StartDateSheetHandle>;
  /** The name of the pop-up in analytics. */
  theme: string;
  title?: string;
  /** Gets the chosen day. The sheet stays open until it is dismissed. */
  onStartDateSelected: (date: Date) => void;
  /** Shows that the choice is being saved. */
  isSaving?: boolean;
  /** Asks for a day up to `initDate`, not for one from today on. */
  isDateSelector?: boolean;
  /** Today without one. */
  initDate?: Moment;
  noFutureWeek?: boolean;
  /** The type of workout whose colour the days take. */
  workoutColour?: string | null;
};

const HEIGHT = 300;

/** A sheet in which the member picks a day, a week at a time. */
export function ChoosePlanStartDate({
  ref,
  theme,
  title = GuideText.WHEN_TO_START,
  onStartDateSelected,
  isSaving,
  isDateSelector,
  initDate,
  noFutureWeek,
  workoutColour,
}: ChoosePlanStartDateProps) {
  const sheet = useRef<SheetHandle>(null);
  /** From 0, when the sheet is open, to 1. */
  const closing = useSharedValue(1);
  const now = useNow();
  const [turnedTo, setStart] = useState(() => new Date());
  const [chosen, setSelected] = useState<Date>();
  // Nothing can start any more on a day that has passed.
  const start = isDateSelector ? turnedTo : firstDayShown({ start: turnedTo, now });
  const selected = isDateSelector || (chosen && chosen >= startOfDay(now)) ? chosen : undefined;
  const { onPopupOptionSelected } = useEventTrackingForModal(theme);

  const dismiss = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({
    show: () => {
      setStart(firstDayShown({ start, initDate, isDateSelector, now }));
      sheet.current?.show();
    },
    dismiss,
    isOpen: () => closing.get() < 0.5,
    getSelectedDate: () => selected,
  }));

  const choose = (date: Date) => {
    onPopupOptionSelected(ButtonText.CHOOSE);
    onStartDateSelected(date);
  };
  const cancel = () => {
    onPopupOptionSelected(ButtonText.CANCEL);
    dismiss();
  };

  const week = startDateWeek({ start, initDate, noFutureWeek, now });
  const marked = toDate((isDateSelector && initDate) || now);

  const renderContent = () => (
    <View style={styles.content}>
      <View style={styles.titles}>
        <H3 text={title} textAlign="center" />
        <AppText text={week.label} textAlign="center" color={GraysColour.OriginalGray} />
      </View>
      <View style={styles.week}>
        <Arrow
          icon={ICON_TYPE.ArrowLeft}
          label="Previous week"
          isThere={week.canGoBack}
          onPress={() => setStart(addDays(start, -7))}
        />
        {week.days.map((date) => (
          <Day
            key={dayText(date)}
            date={date}
            isSelected={selected !== undefined && isSameDay(date, selected)}
            isMarked={isSameDay(date, marked)}
            workoutColour={workoutColour}
            onPress={() => setSelected(date)}
          />
        ))}
        <Arrow
          icon={ICON_TYPE.ArrowRight}
          label="Next week"
          isThere={week.canGoForward}
          onPress={() => setStart(addDays(start, 7))}
        />
      </View>
      {isSaving ? (
        <LoadingSpinner />
      ) : (
        <View style={styles.buttons}>
          <ButtonHollow
            label={ButtonText.CANCEL}
            size={BUTTON_SIZE.Medium}
            onPress={cancel}
            style={styles.button}
          />
          <Button
            label={ButtonText.CHOOSE}
            size={BUTTON_SIZE.Medium}
            disabled={!selected}
            onPress={() => selected && choose(selected)}
            style={styles.button}
          />
        </View>
      )}
    </View>
  );

  return (
    <TrackedBottomSheet
      ref={sheet}
      theme={theme}
      snapPoints={[0, HEIGHT]}
      backdrop="clear"
      renderContent={renderContent}
      callbackNode={closing}
    />
  );
}

type DayProps = {
  date: Date;
  isSelected: boolean;
  isMarked: boolean;
  workoutColour?: string | null;
  onPress: () => void;
};

function Day({ date, isSelected, isMarked, workoutColour, onPress }: DayProps) {
  const cell = { name: format(date, 'EEE'), day: date.getDate(), showDay: true };
  return (
    <Pressable
      role="button"
      aria-label={format(date, 'EEEE do MMMM')}
      aria-selected={isSelected}
      testID={`startDate-${dayText(date)}`}
      onPress={onPress}
    >
      {isSelected ? (
        <CalendarDayActive {...cell} />
      ) : (
        <Milestone
          {...cell}
          state={isMarked ? 'today' : ''}
          colorTheme={workoutColour}
          outlineColor=""
        />
      )}
    </Pressable>
  );
}

type ArrowProps = { icon: ICON_TYPE; label: string; isThere: boolean; onPress: () => void };

const Arrow = ({ icon, label, isThere, onPress }: ArrowProps) =>
  isThere ? (
    <Pressable role="button" aria-label={label} hitSlop={12} onPress={onPress} style={styles.arrow}>
      <SvgIcons type={icon} size={ICON_SIZE.S} />
    </Pressable>
  ) : (
    <View style={styles.arrow} />
  );

const styles = StyleSheet.create({
  content: {
    flex: 1,
    justifyContent: 'space-between',
    padding: SPACING.Xxs,
    backgroundColor: PrimaryColour.White,
  },
  titles: { gap: SPACING.Xxxs },
  // On the narrowest phones its days just find room.
  week: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
    marginHorizontal: -SPACING.Xxs,
  },
  arrow: { width: 18, marginBottom: 9 },
  buttons: { flexDirection: 'row', gap: SPACING.Xxs },
  button: { flex: 1 },
});
