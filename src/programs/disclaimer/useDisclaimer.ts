import { useEffect, useRef, useState } from 'react';
import { DISCLAIMER_TYPE } from '@/constants/contentModel';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { getDisclaimerByType } from '../api/getDisclaimerByType';
import type { ProgramDisclaimerProps } from './ProgramDisclaimer';

type Expecting = { is_pre_natal?: boolean; is_post_natal?: boolean };

/**
 * Asks the member to agree before something goes on. The screen draws what it gives:
 *
 *     {disclaimer.shown && <ProgramDisclaimer {...disclaimer.shown} />}
 */
export function useDisclaimer() {
  const [shown, setShown] = useState<ProgramDisclaimerProps | null>(null);
  const [isLoading, setLoading] = useState(false);
  // Counts what she asked for: only the last one may still be shown.
  const wishes = useRef(0);
  useEffect(
    () => () => {
      wishes.current += 1;
    },
    [],
  );

  const close = () => {
    wishes.current += 1;
    setShown(null);
    setLoading(false);
  };

  /** Takes one of `DISCLAIMER_TYPE`. Without its text there is no way on, but the next try may find it. */
  const ask = async (type: string, onAcceptClick: () => void) => {
    close();
    const wish = wishes.current;
    setLoading(true);
    const disclaimer = await getDisclaimerByType(type);
    if (wish !== wishes.current) return;
    setLoading(false);
    if (disclaimer?.disclaimerTitle) {
      setShown({ ...disclaimer, onAcceptClick, onCloseClick: close });
    } else {
      alert(Errors.ERROR, Errors.GENERIC);
    }
  };

  /** Before or after a birth she has to agree to a workout first. */
  const askBefore = (workout: Expecting, goOn: () => void) => {
    if (!workout.is_pre_natal && !workout.is_post_natal) return goOn();
    ask(DISCLAIMER_TYPE.PPN_WORKOUT, () => {
      close();
      goOn();
    });
  };

  return { shown, isLoading, ask, askBefore, close };
}
