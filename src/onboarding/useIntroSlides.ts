import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { getIntroSlidesUnsecure, type IntroSlide } from './data/introSlides';
import { setMaintenanceMode } from './data/maintenanceMode';

/** The slides that greet a visitor; none until the first answer. The maintenance mode comes with them. */
export function useIntroSlides() {
  const dispatch = useAppDispatch();
  const [slides, setSlides] = useState<IntroSlide[]>([]);

  useEffect(() => {
    getIntroSlidesUnsecure().then((answer) => {
      dispatch(setMaintenanceMode(answer.maintenanceMode));
      setSlides(answer.slides);
    });
  }, [dispatch]);

  return slides;
}
