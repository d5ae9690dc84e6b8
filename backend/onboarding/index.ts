import { Hono } from 'hono';
import type { Env, Feature } from '../feature';
import { appSettings } from './appSettings';
import { introSlides } from './introSlides';
import { pages } from './pages';

const fitness = new Hono<Env>();

/** What the app shows and asks before a member trains. */
export const onboarding: Feature = {
  fitness,
  media: pages,
  types: `
    extend type Query {
      Content: Content!
    }
    extend type Content {
      onboardingIntroSlides: [IntroSlide!]!
    }
    type IntroSlide {
      id: ID!
      title: String!
      subtitle: String!
      description: String!
      image: String!
    }
  `,
  resolvers: {
    Content: { onboardingIntroSlides: () => introSlides },
  },
};

fitness.get('/app-settings', (c) => c.json(appSettings));

fitness.get('/onboarding/slides', (c) => {
  const withMaintenance = c.req.query('maintenanceMode') === 'true';
  return c.json({ slides: introSlides, ...(withMaintenance && { maintenanceMode }) });
});

const maintenanceMode = {
  isEnabled: false,
  message: null,
  showOfflineWorkoutsBtn: true,
  isAppleSsoEnabled: false,
  isGoogleSsoEnabled: false,
};
