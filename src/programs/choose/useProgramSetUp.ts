import { format } from 'date-fns/format';
import { formatISO } from 'date-fns/formatISO';
import { useState } from 'react';
import { Errors } from '@/constants/texts';
import { toDate } from '@/helpers/dates';
import { getScreenWithParamsOnSettingGuide } from '@/helpers/userGuides';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { getUserGuide, setUserGuide } from '../api/userGuide';
import { useDisclaimer } from '../disclaimer/useDisclaimer';
import { optionalPhaseNavigationFromChooseGuide } from '../openProgram';
import { formatPhasesForChooseGuide } from '../rules/chooseGuideData';
import { guideChange } from '../rules/guideChange';
import {
  type CustomisedProgram,
  type GuideOffer,
  type SetUpChoices,
  setUpSteps,
} from '../rules/setUpSteps';
import { useUserGuide } from '../state/useUserGuide';
import type { Guide, GuidePhase, UserGuideRequest } from '../types';
import { usePhasesAhead } from '../usePhasesAhead';
import type { ChooseProgramParams } from './ChooseProgram';

/** Leads her from a program's page through the choices that it asks for. */
export function useProgramSetUp(
  navigation: Navigation,
  guide: Guide,
  params: Omit<ChooseProgramParams, 'guide'>,
) {
  const dispatch = useAppDispatch();
  const userGuide = useUserGuide();
  const findPhases = usePhasesAhead(guide.id);
  const disclaimer = useDisclaimer();
  const [isBusy, setBusy] = useState(false);
  // What she is asked, which stays on the page while she looks at the program.
  const [asked, setAsked] = useState<{ offer: GuideOffer; optionalPhase?: GuidePhase }>();

  const goOn = async (offer: GuideOffer, choices: SetUpChoices = {}) => {
    const next = setUpSteps(guide, offer, choices, params, userGuide);
    if (next.step === 'disclaimer') {
      await disclaimer.ask(next.type, () => goOn(offer, { ...choices, hasAgreed: true }));
    } else if (next.step === 'overview') {
      const { choice, showOptionalPhase } = next;
      const given = { ...params, guide };
      optionalPhaseNavigationFromChooseGuide(
        navigation,
        offer.phases,
        choice,
        showOptionalPhase,
        given,
      );
    } else if (next.step === 'set') {
      disclaimer.close();
      await set(next.request);
    } else {
      setAsked({ offer, optionalPhase: next.phase });
    }
  };

  const set = async (request: UserGuideRequest) => {
    const startDay = toDate(request.start_date);
    Analytics.track(analyticsEvent.NEW_GUIDE_SELECTED, {
      ...guideChange(guide, userGuide),
      [analyticsProps.DATE]: formatISO(startDay),
      [analyticsProps.DAY]: format(startDay, 'EEEE'),
      [analyticsProps.GUIDE_FREQUENCY]: request.workout_frequency,
      [analyticsProps.GUIDE_DIFFICULTY]: request.difficulty,
    });
    setBusy(true);
    try {
      await dispatch(setUserGuide(request));
      const { screen, screenParams } = getScreenWithParamsOnSettingGuide(guide, params);
      // She may have left the page meanwhile.
      if (navigation.isFocused()) navigation.navigate(screen, screenParams);
      else setAsked(undefined);
    } catch {
      alert(Errors.ERROR, Errors.REQUEST_PROCESS_ERROR);
    }
    setBusy(false);
  };

  /** Begins with what the program asks first. */
  const begin = async () => {
    setBusy(true);
    // Whoever has a program is asked before it goes.
    if (userGuide === undefined) await dispatch(getUserGuide()).catch(() => {});
    const phases = await findPhases();
    setBusy(false);
    // She may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;

    const offer = phases.length > 0 && formatPhasesForChooseGuide(phases, guide);
    if (offer) return goOn(offer);
    Analytics.trackError('Choose guide with no extra data', { params: { ...params, guide } });
    if (!phases.length) alert(Errors.ERROR, Errors.GUIDE_PHASE_GET_ERROR);
  };

  return {
    begin,
    isBusy: isBusy || disclaimer.isLoading,
    asked,
    /** Closes all that she is asked, unless her program is being set. */
    close: () => {
      if (isBusy) return;
      disclaimer.close();
      setAsked(undefined);
    },
    onStartingPoint: (showOptionalPhase: boolean, phase: GuidePhase) =>
      asked && goOn(asked.offer, { startingPoint: { phase, showOptionalPhase } }),
    onCustomised: (customised: CustomisedProgram) => asked && goOn(asked.offer, { customised }),
    disclaimer: disclaimer.shown,
  };
}
