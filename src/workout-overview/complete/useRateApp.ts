import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { RATE_APP_OPTIONS } from '@/constants/appConstants';
import { ButtonText, RateAppText } from '@/constants/texts';
import { e2eTesting } from '@/helpers/e2eTesting';
import { keyValueStore } from '@/platform/keyValueStore';
import { isIos } from '@/platform/os';
import { askForReview } from '@/platform/storeReview';
import { TrackingServices } from '@/services/customerData/TrackingServices';

/** It belongs to the phone, not to a member: whoever uses it is asked once. */
const KEY = 'askedUserToRateApp';
/** The question leaves the screen before the store comes. */
const BEFORE_STORE = 300;

const remember = () => keyValueStore.setItem(KEY, 'true').catch(() => {});
const ask = async (preferInApp: boolean) => {
  const isDone = await askForReview({ ...RATE_APP_OPTIONS, preferInApp });
  if (isDone) await remember();
  return isDone;
};
const report = (popup_option: string) =>
  TrackingServices.Mparticle.logPopupOptionSelected({
    popup_name: RateAppText.POPUP_NAME,
    popup_option,
  });

/** Asks for a review some time after the screen came, once on each phone. An iPhone asks by itself if it can. */
export function useRateApp(delay: number, rateOnMount: boolean) {
  const [isVisible, setVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const start = useEffectEvent(async (isGone: () => boolean) => {
    const asked = await keyValueStore.getItem(KEY).catch(() => 'unknown');
    if (asked !== null || isGone()) return;
    timer.current = setTimeout(async () => {
      const isDone = isIos && (await ask(true));
      if (!isDone && !isGone()) setVisible(true);
    }, delay);
  });
  const mayAsk = useScreenFocus() && rateOnMount && !e2eTesting();
  useEffect(() => {
    if (!mayAsk) return;
    let isGone = false;
    start(() => isGone);
    return () => {
      isGone = true;
      clearTimeout(timer.current);
    };
  }, [mayAsk]);

  const close = () => {
    report(ButtonText.CLOSE);
    remember();
    setVisible(false);
  };
  const confirm = () => {
    report(ButtonText.YES_STRONG);
    // An iPhone has failed to ask by itself already.
    timer.current = setTimeout(() => ask(!isIos), BEFORE_STORE);
    close();
  };
  return { isVisible, close, confirm };
}
