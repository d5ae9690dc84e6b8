import { format } from 'date-fns/format';
import { formatISO } from 'date-fns/formatISO';
import { useState } from 'react';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { NavigationScreens } from '@/constants/routes';
import { AlertText, ButtonText, Errors, GuideText } from '@/constants/texts';
import { toDate } from '@/helpers/dates';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { setUserGuide } from '../api/userGuide';
import { type FirstWorkout, requestToStart } from '../rules/firstWorkout';
import { guideChange, prospectiveGuide } from '../rules/guideChange';
import { useUserGuide } from '../state/useUserGuide';
import type { Guide, GuidePhase } from '../types';
import type { GuideOverviewParams } from './GuideOverview';
import { ProgramDaySelector } from './ProgramDaySelector';

type StartGuideProps = {
  navigation: Navigation;
  guide: Guide;
  phases: readonly GuidePhase[];
  first: FirstWorkout;
  params: Omit<GuideOverviewParams, 'guide' | 'phases'>;
  onClose: () => void;
};

/** Asks for the day on which she begins a program, and whether it may take the place of hers. */
export function StartGuide({ navigation, guide, phases, first, params, onClose }: StartGuideProps) {
  const dispatch = useAppDispatch();
  const userGuide = useUserGuide();
  const [startDate, setStartDate] = useState('');
  const [isAsking, setAsking] = useState(false);
  const [isSaving, setSaving] = useState(false);

  const chooseDay = (day: string) => {
    const date = toDate(day);
    Analytics.track('Plan Start Date Selected', {
      ...prospectiveGuide(guide, userGuide),
      [analyticsProps.DATE]: formatISO(date),
      [analyticsProps.DAY]: format(date, 'EEEE'),
    });
    setStartDate(day);
    setAsking(true);
  };

  const answer = (option: 'yes' | 'no') => {
    Analytics.track('Are You Sure Roadblock', { Option: option });
    setAsking(false);
  };
  const reportChange = () => {
    const { difficulty, frequency, upgrade, preSelectCurrentWeek } = params;
    const day = { [analyticsProps.DAY]: format(toDate(startDate), 'EEEE') };
    const change = guideChange(guide, userGuide);
    Analytics.track(analyticsEvent.NEW_GUIDE_SELECTED, {
      ...change,
      ...day,
      [analyticsProps.DATE]: startDate,
      [analyticsProps.GUIDE_DIFFICULTY]: difficulty,
      [analyticsProps.GUIDE_FREQUENCY]: frequency,
    });
    if (!upgrade) return;
    const upgraded = { ...guideChange(guide), ...day, 'Week Number': preSelectCurrentWeek };
    Analytics.track(`${guide.name} Guide Upgrade`, upgraded, true);
  };

  const start = async () => {
    setSaving(true);
    if (userGuide) {
      answer('yes');
      reportChange();
    }
    const { difficulty, showOptionalPhase, restartPlan } = params;
    const request = requestToStart({
      guide,
      phases,
      first,
      startDate,
      difficulty,
      showOptionalPhase,
      restarted: restartPlan ? userGuide : null,
    });
    try {
      await dispatch(setUserGuide(request));
      // A link may have led her elsewhere meanwhile.
      if (navigation.isFocused()) navigation.navigate(NavigationScreens.DASHBOARD);
      else onClose();
    } catch {
      alert(Errors.ERROR, GuideText.SET_PROGRAM_ERROR);
      setSaving(false);
    }
  };

  return (
    <>
      <ProgramDaySelector
        customBtnLabel={ButtonText.CONTINUE}
        isLoading={isSaving}
        onJoinClick={chooseDay}
        onCloseClick={onClose}
      />
      <ActionConfirmModal
        isVisible={isAsking}
        theme="Change Program"
        title={AlertText.ARE_YOU_SURE}
        description={GuideText.CONFIRM_CHANGE_PROGRAM_DESCRIPTION}
        confirmText={ButtonText.YES}
        declineText={ButtonText.NO}
        actionInProgress={isSaving}
        onConfirm={start}
        onDecline={() => answer('no')}
      />
    </>
  );
}
