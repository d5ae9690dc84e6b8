import { links } from './links';

/**
 * No system hands addresses to a page. In their place `?link=Workouts/index=1` in the page's own address
 * stands for rivazuru://DeepLink/Workouts/index=1, and is told once.
 */
export function onAppUrl(listener: (url: string) => void) {
  const link = new URLSearchParams(location.search).get('link');
  if (!link) return () => {};
  links.forgetParams(['link']);
  const timer = setTimeout(() => listener(`rivazuru://DeepLink/${link}`));
  return () => clearTimeout(timer);
}
