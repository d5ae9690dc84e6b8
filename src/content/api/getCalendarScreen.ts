import { askContent } from '@/services/api/askContent';

export type DayOfCalendar = { date: string; description: string };
export type WeekOfCalendar = { title: string; subtitle: string; days: DayOfCalendar[] | null };

export type CalendarScreenData = {
  id: string;
  name: string;
  description: string | null;
  /** Of the page. */
  color: string | null;
  weeks: WeekOfCalendar[] | null;
};

export const getCalendarScreen = async (screenId: string) =>
  (await askContent<CalendarScreenData>('getCalendarScreen', GET_CALENDAR, 'calendarScreen', {
    screenId,
  })) ?? null;

const GET_CALENDAR = /* GraphQL */ `
  query getCalendarScreen($screenId: String!) {
    Content {
      calendarScreen(screenId: $screenId) {
        id
        name
        description
        color
        weeks {
          title
          subtitle
          days {
            date
            description
          }
        }
      }
    }
  }
`;
