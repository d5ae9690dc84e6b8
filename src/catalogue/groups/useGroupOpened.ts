import { useEffect, useEffectEvent } from 'react';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { setNavColorTheme } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';

/** Tells which group she looks at, and gives the headers their usual colour when she leaves it. */
export function useGroupOpened(name?: string) {
  const dispatch = useAppDispatch();
  const tell = useEffectEvent(() =>
    Analytics.track(analyticsEvent.WORKOUT_GROUP_ACTIVE, { [analyticsProps.CATEGORY]: name }),
  );
  useEffect(() => {
    tell();
    return () => {
      dispatch(setNavColorTheme(null));
    };
  }, [dispatch]);
}
