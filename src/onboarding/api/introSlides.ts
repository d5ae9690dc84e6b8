import type { Answer } from '@/components/hooks/useFetched';
import { present } from '@/helpers/lists';
import type { FetchOptions } from '@/services/api/ApiClient';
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

/** The slides of the landing screen and the maintenance mode. */
export async function fetchIntroSlides(options?: FetchOptions): Promise<Answer<SlidesAnswer>> {
  const [error, response] = await fitnessApi.fetch<{
    slides?: IntroSlide[] | null;
    maintenanceMode?: MaintenanceMode | null;
  } | null>('/onboarding/slides?maintenanceMode=true', options);
  if (error) return [error, null];
  if (!response.data) return [new Error('No slides'), null];
  const { slides, maintenanceMode } = response.data;
  const data = {
    slides: Array.isArray(slides) ? present(slides) : [],
    maintenanceMode: maintenanceMode ?? undefined,
  };
  return [null, { data }];
}

/** In milliseconds. */
const LONGEST_WAIT = 4000;

/** The same for the start of the app, which is in a hurry: what does not come is empty. */
export async function getIntroSlidesUnsecure(): Promise<SlidesAnswer> {
  const [, response] = await fetchIntroSlides({ timeout: LONGEST_WAIT });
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
