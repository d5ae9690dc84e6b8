import { useEffect } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { useAppDispatch } from '@/store/hooks';
import { fetchIntroSlides, type IntroSlide } from '../api/introSlides';
import { setMaintenanceMode } from '../state/maintenanceMode';

/**
 * The slides that greet a visitor: those at hand, or else the server's, with which the maintenance mode comes. They are
 * missing until one or the other is there.
 */
export function useIntroSlides(atHand: unknown) {
  const dispatch = useAppDispatch();
  const given: IntroSlide[] = Array.isArray(atHand) ? atHand : [];
  const { data, failure, reload } = useFetched(
    async (isMissing: boolean) =>
      isMissing ? fetchIntroSlides() : ([null, { data: undefined }] as const),
    given.length === 0,
  );
  useEffect(() => {
    if (data) dispatch(setMaintenanceMode(data.maintenanceMode));
  }, [dispatch, data]);

  return { slides: given.length > 0 ? given : data?.slides, failure, reload };
}
