import { hideFromAddress, openedWith } from './pageAddress.web';

/**
 * No system hands addresses to a page. In their place `?link=Workouts/index=1` in the page's own address
 * stands for rivazuru://DeepLink/Workouts/index=1, and is told once.
 */
export function onAppUrl(listener: (url: string) => void) {
  const link = openedWith.get('link');
  if (!link) return () => {};
  openedWith.delete('link');
  hideFromAddress(['link']);
  const timer = setTimeout(() => listener(`rivazuru://DeepLink/${link}`));
  return () => clearTimeout(timer);
}
