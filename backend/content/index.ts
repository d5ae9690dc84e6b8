/*
 * Joins the content modules into one feature: their schema texts become one `types` string, their
 * functions one resolver map, and two plain JSON routes sit beside them. Field names in the schema
 * must match the keys of the resolver objects, since that is how a query finds its function. The
 * `extend type` blocks add to types that the joined schema has to define elsewhere.
 */
import { Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import { calendarScreen } from './calendar';
import { contentEntries } from './contentEntries';
import { contentScreen } from './contentPages';
import { htmlPage } from './htmlPages';
import { olderPages, olderTypes } from './olderPages';
import { referral, referralDashboard } from './referral';
import { sectionTypes } from './sectionTypes';
import { guide } from './trainingNotes';
import { workoutsTab } from './workoutsTab';

/**
 * `content` holds this very instance, so the routes added to it below the object still belong to
 * the feature once the module has loaded.
 */
const rest = new Hono<Env>();
/** What editors write and compose. */
export const content: Feature = {
  rest,
  types: `
    ${sectionTypes}
    ${olderTypes}
    extend type Content {
      guide(id: Int!, difficulty: String!, weekNumber: Int!, frequency: String): GuideContent
      calendarScreen(screenId: String!): CalendarScreen
      htmlPage(pageId: String!): HtmlPage
    }
    type GuideContent {
      note: GuideNote
    }
    type GuideNote {
      content: String
      videoUrl: String
      title: String
      imageUrl: String
      howTos: [HowTo!]
    }
    type HowTo {
      imageUrl: String
      title: String
      subtitle: String
      content: String
      videoUrl: String
    }
    type CalendarScreen {
      id: ID!
      name: String!
      description: String
      color: String
      weeks: [CalendarWeek!]
    }
    type CalendarWeek {
      title: String!
      subtitle: String!
      days: [CalendarDay!]
    }
    type CalendarDay {
      date: String!
      description: String!
    }
    type HtmlPage {
      html: String
    }

    extend type Query {
      referralCtaMetadata: ReferralCtaMetadata
      referralDashboardSetup: ReferralDashboardSetup
    }
    type ReferralCtaMetadata {
      ctaButtonText: String
      ctaDescription: String
      isCtaActive: Boolean
    }
    type ReferralDashboardSetup {
      heroImage: String
      heroTextLabel: String
      heroTextColour: String
      description: String
      ctaButtonText: String
    }
  `,
  resolvers: {
    WorkoutsV2: { ...workoutsTab, contentScreen },
    Workouts: olderPages,
    Content: { guide, calendarScreen, htmlPage },
    ...referral,
  },
};

rest.get('/content/', (c) => {
  // The returned member is dropped here: the entries are the same for whoever asks, and the call
  // counts only for what `signedIn` does itself.
  signedIn(c);
  return c.json(contentEntries);
});

// Unlike the entries, this answer is built from the member, whose name or id goes into the link.
rest.get('/referrals/get-dashboard/', (c) => c.json(referralDashboard(signedIn(c))));
