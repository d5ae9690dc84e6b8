import { ContentItemKeys as Key, ContentItemNames as Name } from '@/constants/enums';
import { type ContentData, getContentDataForKeyByName } from '@/helpers/contentData';
import { dedupe } from '@/helpers/lists';
import { getTrainerDisplayName, type TrainerName } from '@/helpers/trainers';

/** The texts of the current competition, which the content service delivers. */
export function getCompetitionChallengeDataFromContentData(content: ContentData | undefined) {
  const find = (key: Key, name: Name) => getContentDataForKeyByName(key, name, content);
  const text = (key: Key, name: Name) => find(key, name)?.value ?? '';
  const richText = (key: Key, name: Name) => find(key, name)?.rich_text_value ?? '';
  const wholeNumber = (key: Key, name: Name) => Number.parseInt(text(key, name), 10) || 0;

  return {
    name: text(Key.TITLE, Name.CHALLENGE_TITLE),
    description: richText(Key.DESCRIPTION, Name.CHALLENGE_DESCRIPTION),
    image: find(Key.TITLE, Name.CHALLENGE_TITLE)?.image,
    duration_weeks: wholeNumber(Key.DURATION_WEEKS, Name.CHALLENGE_DURATION_WEEKS),
    duration_workouts: wholeNumber(Key.WORKOUTS, Name.CHALLENGE_DURATION_WORKOUTS),
    workout_frequency: text(Key.WORKOUT_FREQUENCY, Name.CHALLENGE_FREQUENCY),
    icon: find(Key.ICON, Name.CHALLENGE_ICON)?.image ?? '',
    short_description: text(Key.SHORT_DESCRIPTION, Name.CHALLENGE_SHORT_DESCRIPTION),
    sub_title: text(Key.SUB_TITLE, Name.CHALLENGE_SUB_TITLE),
    joinChallengeHeader: richText(Key.HEADER, Name.CHALLENGE_JOIN_HEADER),
    joinChallengeDescription: richText(Key.DESCRIPTION, Name.CHALLENGE_JOIN_DESCRIPTION),
    quitChallengeHeader: richText(Key.HEADER, Name.CHALLENGE_QUIT_HEADER),
    quitChallengeDescription: richText(Key.DESCRIPTION, Name.CHALLENGE_QUIT_DESCRIPTION),
  };
}

/** What the challenges offer: their first trainers, and each difficulty once. */
export const getTrainerAndDifficultiesFromCompetitionChallenges = <Trainer, Difficulty>(
  challenges: readonly {
    trainers?: readonly Trainer[] | null;
    difficulties?: readonly Difficulty[] | null;
  }[] = [],
) => ({
  trainers: challenges.flatMap(({ trainers }) => trainers?.slice(0, 1) ?? []),
  difficulties: dedupe(challenges.flatMap(({ difficulties }) => difficulties ?? [])),
});

export const getChallengeTextForOptionalPreference = (
  preference?: { title?: string | null; trainer?: TrainerName | null } | null,
) =>
  preference?.title && preference.trainer
    ? ` You have also selected ${preference.title} with ${getTrainerDisplayName(preference.trainer)} to compliment your challenge, you're going to smash this!`
    : '';

/** The challenges to choose from at sign-up. One that only a link offers stands alone. */
export function filterOnboardingGuideChallenges<
  Challenge extends { id: number; is_available_for_onboarding?: boolean },
>(challenges: readonly Challenge[] | null | undefined, selectedId?: number | null) {
  const selected = challenges?.find((challenge) => challenge.id === selectedId);
  if (selected && !selected.is_available_for_onboarding) return [selected];
  return challenges?.filter((challenge) => challenge.is_available_for_onboarding) ?? [];
}
