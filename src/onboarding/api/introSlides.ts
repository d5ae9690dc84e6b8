import { askContent } from '@/services/api/askContent';
import { fitnessApi } from '@/services/api/clients';
import type { MaintenanceMode } from '../state/maintenanceMode';

export type IntroSlide = {
  id: string;
  title: string;
  subtitle: string;
  description: string;
  /** Address of the picture. */
  image: string;
};

type SlidesAnswer = { slides: IntroSlide[]; maintenanceMode?: MaintenanceMode };

/** In milliseconds. The start of the app waits for them. */
const LONGEST_WAIT = 4000;

/** The slides of the landing screen and the maintenance mode; what is not in the answer is empty. */
export async function getIntroSlidesUnsecure(): Promise<SlidesAnswer> {
  const [, response] = await fitnessApi.fetch<{
    slides?: IntroSlide[] | null;
    maintenanceMode?: MaintenanceMode | null;
  } | null>('/onboarding/slides?maintenanceMode=true', { timeout: LONGEST_WAIT });
  const { slides, maintenanceMode } = response?.data ?? {};
  return {
    slides: Array.isArray(slides) ? slides.filter(Boolean) : [],
    maintenanceMode: maintenanceMode ?? undefined,
  };
}

/** The slides alone. */
export const getIntroSlides = async (): Promise<IntroSlide[]> =>
  (await askContent('getOnboardingIntroSlides', GET_SLIDES, 'onboardingIntroSlides')) ?? [];

const GET_SLIDES = /* GraphQL */ `
  query getOnboardingIntroSlides {
    Content {
      onboardingIntroSlides {
        id
        title
        subtitle
        description
        image
      }
    }
  }
`;
