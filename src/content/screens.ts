import { number, text } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { CalendarScreenParams } from './pages/CalendarScreen';
import type { CmsHtmlPageParams } from './pages/CmsHtmlPage';
import type { ContentScreenParams } from './pages/ContentScreen';
import type { GuideWeekNoteParams } from './pages/GuideWeekNote';

export interface ContentParamList {
  ContentScreen: ContentScreenParams;
  GuideWeekNote: GuideWeekNoteParams;
  CalendarScreen: CalendarScreenParams;
  CmsHtmlPage: CmsHtmlPageParams;
}

export const contentScreens: ScreensOf<ContentParamList> = {
  ContentScreen: {
    screen: async () => (await import('./pages/ContentScreen')).ContentScreen,
    record: 'pageId',
    byLink: { pageId: text, title: { optional: text } },
  },
  GuideWeekNote: {
    screen: async () => (await import('./pages/GuideWeekNote')).GuideWeekNote,
    record: 'weekNumber',
    byLink: { workoutId: number, difficulty: text, weekNumber: number },
  },
  CalendarScreen: {
    screen: async () => (await import('./pages/CalendarScreen')).CalendarScreen,
    record: 'screenId',
    byLink: { screenId: text },
  },
  CmsHtmlPage: {
    screen: async () => (await import('./pages/CmsHtmlPage')).CmsHtmlPage,
    record: 'id',
    byLink: { id: text },
  },
};
