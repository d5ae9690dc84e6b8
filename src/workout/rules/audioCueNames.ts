import { EXERCISE_GROUPING } from '@/constants/contentModel';
import { ExerciseConstants } from '@/constants/exerciseConstants';
import { GuideConstants } from '@/constants/guideConstants';
import { regex } from '@/constants/regex';
import { wordsToNumber } from '@/helpers/numberWords';
import { beUnitTypeFormat } from '@/helpers/units';

// The player puts a trainer's word before the name of a cue: "audio45seconds" is one recording.

/** The cue that says how long something takes; empty for lengths that nobody recorded. */
export function getAudioNameForTime(seconds: number) {
  if (seconds < 1) return '';
  const minutes = Math.round(seconds / 6) / 10;
  if (minutes !== 1 && minutes <= 1.5) return `${seconds}seconds`;
  if (Number.isInteger(minutes)) return `${minutes}minutes`;
  return minutes % 1 === 0.5 ? `${Math.floor(minutes)}ahalfminutes` : '';
}

export function getAudioNameForGroup(group?: string | null) {
  const key = beUnitTypeFormat(group);
  if (key === ExerciseConstants.exerciseGroup.STRETCH_AND_RECOVER) return 'stretches';
  if (key === EXERCISE_GROUPING.Rounds) return 'round1';
  const circuit = key.includes('CIRCUIT') && key.split('_')[1];
  if (circuit) return `circuit${wordsToNumber(circuit) ?? ''}`;
  return key.toLowerCase().replace(regex.spacesAndUnderscores, '');
}

/** The word before the cues of a workout's trainer; nothing without a trainer. */
export function getAudioSlugForWorkout(workout?: {
  trainer?: { first_name?: string | null } | null;
}) {
  const name = workout?.trainer?.first_name?.toLowerCase();
  return name === GuideConstants.trainerFirstNames.DERUD ? 'audio' : name || undefined;
}
