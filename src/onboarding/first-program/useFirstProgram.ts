import { format } from 'date-fns/format';
import { formatISO } from 'date-fns/formatISO';
import { useRef, useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { toDate } from '@/helpers/dates';
import { alert } from '@/platform/alert';
import { setUserGuide } from '@/programs/api/userGuide';
import { useDisclaimer } from '@/programs/disclaimer/useDisclaimer';
import type { Guide, GuidePhase, UserGuideRequest } from '@/programs/types';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { nextProgramStep, type ProgramChoices, type ProgramStep } from '../rules/firstProgram';

/** Leads a new member from a program's page through its questions into her planner. */
export function useFirstProgram(
  navigation: Navigation,
  guide: Guide,
  phases: readonly GuidePhase[],
) {
  const dispatch = useAppDispatch();
  const disclaimer = useDisclaimer();
  const [choices, setChoices] = useState<ProgramChoices>({});
  // What she is asked; missing while she only looks at the program.
  const [asked, setAsked] = useState<ProgramStep>();
  const [isSaving, setSaving] = useState(false);
  const isAtWork = useRef(false);

  const close = () => {
    disclaimer.close();
    setAsked(undefined);
    setChoices({});
  };

  const goOn = async (chosen: ProgramChoices) => {
    const next = nextProgramStep(guide, phases, chosen);
    if (!next) return alert(Errors.ERROR, Errors.GENERIC);
    if (next.step === 'set') return set(next.request);
    if (next.step === 'disclaimer') {
      // The question before stays under it, for the case that its text does not come.
      return disclaimer.ask(next.type, () => goOn({ ...chosen, hasAgreed: true }));
    }
    disclaimer.close();
    setChoices(chosen);
    setAsked(next);
  };

  const set = async (request: UserGuideRequest) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setSaving(true);
    try {
      await dispatch(setUserGuide(request));
      trackChoice(guide, request);
      navigation.navigate(NavigationScreens.DASHBOARD);
    } catch {
      alert(Errors.ERROR, Errors.GENERIC);
    }
    isAtWork.current = false;
    setSaving(false);
  };

  const isChoosingFirst = asked?.step === 'firstWorkout';
  return {
    asked,
    choices,
    disclaimer: disclaimer.shown,
    isSaving,
    isBusy: isSaving || disclaimer.isLoading,
    isChoosingFirst,
    close,
    begin: () => goOn({}),
    customise: (level: string, frequency: string) => goOn({ customised: { level, frequency } }),
    chooseStartingPoint: (withOptionalPhase: boolean, phase: GuidePhase) =>
      goOn({
        customised: { level: phase.difficulty ?? '', frequency: phase.workout_frequency },
        withOptionalPhase,
      }),
    chooseStartDate: (startDate: string) => goOn({ ...choices, startDate }),
    chooseFirstWorkout: (firstWorkout: number) => setChoices({ ...choices, firstWorkout }),
    setFirstWorkout: () =>
      choices.firstWorkout === undefined ? alert(Errors.ERROR, Errors.GENERIC) : goOn(choices),
  };
}

function trackChoice(guide: Guide, request: UserGuideRequest) {
  const day = toDate(request.start_date);
  const { difficulty = '' } = request;
  const isChosen = !guide.is_pre_natal && guide.difficulty_mapping?.[difficulty];
  Analytics.track(analyticsEvent.NEW_GUIDE_SELECTED, {
    [analyticsProps.GUIDE_NAME]: guide.name,
    [analyticsProps.GUIDE_DIFFICULTY]: isChosen ? difficulty : null,
    [analyticsProps.GUIDE_FREQUENCY]: request.workout_frequency,
    [analyticsProps.DATE]: formatISO(day),
    [analyticsProps.DAY]: format(day, 'EEEE'),
  });
}
