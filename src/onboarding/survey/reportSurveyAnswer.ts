import { getTrainerFullName } from '@/helpers/trainers';
import type { UserGuide } from '@/programs/types';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { setOnboardingAnswerForBraze } from '@/services/messaging/attributes';
import type { OnboardingSurveyAnswer, OnboardingSurveyQuestion } from '../api/survey';

/** Tells the outside services what she has answered. */
export function reportSurveyAnswer(
  { tagLabel, questionText }: OnboardingSurveyQuestion,
  { title }: OnboardingSurveyAnswer,
  userGuide: UserGuide | null | undefined,
  week: number,
) {
  const name = `Onboarding ${tagLabel}`;
  const { Mparticle } = TrackingServices;
  Mparticle.logEvent(Mparticle.EVENT.OnboardingOptionSelected, {
    'Onboarding Question': questionText,
    'Onboarding Option Selected': title,
  });
  Mparticle.setMparticleProfileAttributes({ [name]: title });

  Analytics.track(`${name} Selected`, {
    ...(userGuide && {
      'Trainer name': getTrainerFullName(userGuide.guide.trainer),
      'Guide Name': userGuide.guide.name,
      'Guide Frequency': userGuide.workout_frequency,
      'Guide Difficulty': userGuide.difficulty,
      'Guide Week Number': week,
    }),
    'Onboarding Question': questionText,
    'Onboarding Question Response': title,
  });
  Analytics.set({ [name]: title || null });
  setOnboardingAnswerForBraze(name, title);
}
