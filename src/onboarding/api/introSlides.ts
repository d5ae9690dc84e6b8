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

/** The slides of the landing screen and the maintenance mode; no slides when the call fails. */
export async function getIntroSlidesUnsecure(): Promise<SlidesAnswer> {
  const [, response] = await fitnessApi.fetch<SlidesAnswer | null>(
    '/onboarding/slides?maintenanceMode=true',
  );
  return response?.data ?? { slides: [] };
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
