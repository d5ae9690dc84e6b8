/*
 * Styles the days of a calendar, with a base circle for a day and small overrides for its state,
 * plus the texts and line around them.
 */
import { GraysColour, PrimaryColour } from '@/design/theme';
import { pallette } from '../pallette';
import { border, centred, circle, lineBelow } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * A state goes after calendarDay in a style array. calendarActiveDay sets borderWidth to 0, so it
 * must also follow calendarDayToday, or today keeps its outline when selected.
 */
export const calendar = {
  calendarDay: {
    ...circle(36),
    marginHorizontal: 2,
    backgroundColor: PrimaryColour.White,
    overflow: 'hidden',
    ...centred,
  },
  calendarDayToday: border(PrimaryColour.Midnight),
  calendarActiveDay: { borderWidth: 0, backgroundColor: PrimaryColour.ActiveBlue },
  calendarDayDisabled: { backgroundColor: pallette.panelGreyDarker },
  calendarDisabledDay: { backgroundColor: GraysColour.Gray },
  mealCalendarDay: circle(32),
  calendarDayContainer: { marginBottom: 10 },
  calendarHeading: {
    fontSize: styleVariables.fontSizeSmall,
    color: pallette.textGrey,
    textAlign: 'center',
  },
  calendarText: { fontSize: styleVariables.fontSizeSmall, color: pallette.brandNavy },
  calendarTextWorkout: { color: pallette.text },
  calendarBorder: { marginBottom: 5, ...lineBelow(pallette.borderDefault) },
} satisfies StyleFragment;
