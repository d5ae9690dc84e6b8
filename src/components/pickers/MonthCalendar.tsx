import type { ComponentProps } from 'react';
import { Calendar, LocaleConfig } from 'react-native-calendars';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { FACE, TYPE_SCALE } from '@/design/text/typeScale';
import { GraysColour } from '@/design/theme';
import { dayText } from '@/helpers/dates';

const locale: { dayNamesShort?: string[] } | undefined =
  LocaleConfig.locales[LocaleConfig.defaultLocale];
// From Sunday on.
if (locale) locale.dayNamesShort = ['SU', 'M', 'TU.', 'W', 'TH', 'F', 'SA'];

type MonthCalendarProps = Pick<
  ComponentProps<typeof Calendar>,
  'markedDates' | 'onDayPress' | 'onMonthChange' | 'style'
> & {
  /** Draws a day. A component of its own, or all days would begin anew with each redraw. */
  dayComponent: ComponentProps<typeof Calendar>['dayComponent'];
};

/** A month whose days from today on can be chosen. Arrows and swipes turn to the next one. */
export const MonthCalendar = (props: MonthCalendarProps) => (
  <Calendar
    {...props}
    testID="monthCalendar"
    minDate={dayText(Date.now())}
    hideExtraDays
    enableSwipeMonths
    renderArrow={(direction) => (
      <SvgIcons
        type={direction === 'left' ? ICON_TYPE.ArrowLeft : ICON_TYPE.ArrowRight}
        size={ICON_SIZE.S}
      />
    )}
    theme={theme}
  />
);

const theme = {
  monthTextColor: GraysColour.OriginalGray,
  textMonthFontFamily: FACE.Regular,
  textMonthFontSize: TYPE_SCALE.M.fontSize,
  textSectionTitleColor: GraysColour.OriginalGray,
  textDayHeaderFontFamily: FACE.SemiBold,
  textDayHeaderFontSize: TYPE_SCALE.Xs.fontSize,
};
