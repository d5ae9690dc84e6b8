import { addScreenshotListener } from 'expo-screen-capture';

/** Hears of each screenshot that the member takes. Gives the function that ends it. */
export function onScreenshot(run: () => void) {
  const listening = addScreenshotListener(run);
  return () => listening.remove();
}
