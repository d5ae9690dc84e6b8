import { GuideText } from '@/constants/texts';
import { dedupe } from '@/helpers/lists';
import { getTrainerNamesForProgram } from '@/helpers/trainers';
import type { Guide, GuideChallenge, Offers } from '../types';
import type { GuideOffer, SetUpMode } from './setUpSteps';

/** What the form shows of a program or a challenge, and lets her choose. */
export type ProgramCustomisationData = {
  programName: string;
  trainerNames: string;
  imageHero: string | null;
  /** Stands on the picture. */
  imageHeroBanner: string;
  difficulties: readonly string[];
  frequencies: readonly string[];
  /** The frequencies of each difficulty or trimester. */
  difficultyMapping?: Offers | null;
  trimesters?: readonly string[];
  /** She chooses a day too. */
  fromSignup: boolean;
  finalizeProgramBtnText: string;
};

export function trainerGuideCustomisation(
  guide: Guide,
  offer: GuideOffer,
  { fromSignup, explore, changePlan }: SetUpMode,
): ProgramCustomisationData {
  const { difficulties, frequencies, trimesters, trimesters_frequencies } = offer;
  const isFirst = fromSignup || (!explore && !changePlan);
  return {
    programName: guide.name,
    trainerNames: getTrainerNamesForProgram([guide.trainer]),
    imageHero: guide.image,
    imageHeroBanner: GuideText.CUSTOMISE_YOUR_PROGRAM,
    difficulties,
    frequencies: trimesters_frequencies ? dedupe(trimesters_frequencies) : frequencies,
    difficultyMapping: trimesters ? guide.trimester_mapping : guide.difficulty_mapping,
    trimesters,
    ...ending(isFirst),
  };
}

export const guideChallengeCustomisation = (
  challenge: GuideChallenge,
  fromSignup = false,
): ProgramCustomisationData => ({
  programName: challenge.name,
  trainerNames: getTrainerNamesForProgram(challenge.trainers),
  imageHero: challenge.image,
  imageHeroBanner: GuideText.CUSTOMISE_YOUR_CHALLENGE,
  difficulties: challenge.difficulties,
  frequencies: challenge.frequencies,
  difficultyMapping: challenge.difficulty_mapping,
  ...ending(fromSignup),
});

const ending = (fromSignup: boolean) => ({
  fromSignup,
  finalizeProgramBtnText: fromSignup ? GuideText.FINALISE_PROGRAM : GuideText.VIEW_GUIDE_BTN,
});
