/*
 * Draws a month in which days before today cannot be pressed, and puts the caller's drawing of a
 * day inside a button of its own. That drawing travels through `DayContext` to `DayButton`, so the
 * library is given the same day component at each render. Loading the module also changes the
 * names of the weekdays in the library's default locale.
 */
import { format } from 'date-fns/format';
import { type ComponentProps, createContext, use } from 'react';
import { View } from 'react-native';
import { Calendar, LocaleConfig } from 'react-native-calendars';
import { useNow } from '@/components/hooks/useNow';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { FACE, TYPE_SCALE } from '@/design/text/typeScale';
import { GraysColour } from '@/design/theme';
import { dayText, toDate } from '@/helpers/dates';

/**
 * The locale is shared by all calendars that use the library's default. It is changed on loading,
 * before a month is drawn, and left alone if none is registered.
 */
const locale: { dayNamesShort?: string[] } | undefined =
  LocaleConfig.locales[LocaleConfig.defaultLocale];
// From Sunday on.
if (locale) locale.dayNamesShort = ['SU', 'M', 'TU.', 'W', 'TH', 'F', 'SA'];

type DayComponent = NonNullable<ComponentProps<typeof Calendar>['dayComponent']>;

/**
 * The caller can set only these. The spread comes first in `DrawnMonth`, so the props fixed there
 * win.
 */
export type MonthCalendarProps = Pick<
  ComponentProps<typeof Calendar>,
  'initialDate' | 'markedDates' | 'onDayPress' | 'onMonthChange' | 'style'
> & {
  /** Draws a day, which is a button already. A component of its own, or all days would begin anew with each redraw. */
  dayComponent: DayComponent;
};

/** `MonthCalendar` fetches it when it is shown: the library behind it is large. */
export const DrawnMonth = ({ dayComponent, ...props }: MonthCalendarProps) => (
  <DayContext value={dayComponent}>
    <Calendar
      {...props}
      dayComponent={DayButton}
      testID="monthCalendar"
      minDate={dayText(useNow())}
      hideExtraDays
      enableSwipeMonths
      renderArrow={(direction) => (
        <View role="button" aria-label={direction === 'left' ? 'Previous month' : 'Next month'}>
          <SvgIcons
            type={direction === 'left' ? ICON_TYPE.ArrowLeft : ICON_TYPE.ArrowRight}
            size={ICON_SIZE.S}
          />
        </View>
      )}
      theme={theme}
    />
  </DayContext>
);

/**
 * The default draws nothing, so a `DayButton` outside the provider would be an empty button.
 */
const DayContext = createContext<DayComponent>(() => null);

/**
 * Stands outside `DrawnMonth` on purpose: a wrapper made during render would be a new component
 * each time, and React would mount all days anew.
 */
const DayButton: DayComponent = (props) => {
  const Day = use(DayContext);
  const { date, state, marking, onPress } = props;
  // The library's type allows a day without a date, which could be neither named nor pressed.
  if (!date) return null;
  return (
    <Touchable
      testID={`calendarDay-${date.dateString}`}
      aria-label={format(toDate(date.dateString), 'EEEE d MMMM')}
      aria-selected={marking?.selected ?? false}
      disabled={state === 'disabled' || marking?.disableTouchEvent}
      onPress={() => onPress?.(date)}
    >
      <Day {...props} />
    </Touchable>
  );
};

/**
 * Made once, so the calendar gets the same object at each redraw.
 */
const theme = {
  monthTextColor: GraysColour.OriginalGray,
  textMonthFontFamily: FACE.Regular,
  textMonthFontSize: TYPE_SCALE.M.fontSize,
  textSectionTitleColor: GraysColour.OriginalGray,
  textDayHeaderFontFamily: FACE.SemiBold,
  textDayHeaderFontSize: TYPE_SCALE.Xs.fontSize,
};
