/*
 * Keeps attributes of the member up to date in the messaging service. A curried helper sets or
 * removes one attribute by its name, and the simple setters are built on it; the guide and trainer
 * setters call the service directly, and the trainer's name goes to analytics as well.
 */
import { getTrainerFullName, type TrainerName } from '@/helpers/trainers';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';

/** An empty text removes the attribute. */
const setOrRemove = (name: string) => (text?: string | null) => {
  if (text) messagingService.setAttribute(name, text);
  else messagingService.removeAttribute(name);
};

export const setCompetitionChallengeGoalForBraze = setOrRemove('Competition Challenge Goal');
export const setCompetitionChallengeNameForBraze = setOrRemove('Competition Challenge Name');
export const setQuarterlyChallengeNameForBraze = setOrRemove('Quarterly Challenge Name');

export function setGuideAttributeForBraze({
  difficulty,
  guide,
}: {
  difficulty?: string | null;
  guide?: { name: string } | null;
}) {
  // An empty difficulty counts as missing too, so each call overwrites the value from the guide
  // before.
  messagingService.setAttribute('Difficulty', difficulty || 'None');
  if (guide) messagingService.setAttribute('Guide Name', guide.name);
}

export function setUserTrainerOnBrazeAndMixpanel(trainer?: TrainerName | null) {
  const name = getTrainerFullName(trainer);
  messagingService.setAttribute('Trainer Name', name);
  Analytics.set({ 'Trainer Name': name });
}
export const setOnboardingAnswerForBraze = (name: string, answer?: string | null) =>
  setOrRemove(name)(answer);
