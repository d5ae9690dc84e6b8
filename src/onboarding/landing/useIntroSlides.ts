import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { getIntroSlidesUnsecure, type IntroSlide } from '../api/introSlides';
import { setMaintenanceMode } from '../state/maintenanceMode';

/**
 * The slides that greet a visitor: those at hand, or else the server's, with which the maintenance mode comes.
 * A new `timestamp` asks again while there are none.
 */
export function useIntroSlides(atHand: unknown, timestamp?: string) {
  const dispatch = useAppDispatch();
  const [slides, setSlides] = useState<IntroSlide[]>(Array.isArray(atHand) ? atHand : []);
  const isEmpty = slides.length === 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the timestamp asks for another try.
  useEffect(() => {
    if (!isEmpty) return;
    getIntroSlidesUnsecure().then((answer) => {
      dispatch(setMaintenanceMode(answer.maintenanceMode));
      setSlides(answer.slides);
    });
  }, [dispatch, isEmpty, timestamp]);

  return slides;
}
