/** What a view with a page shows itself. All else opens outside the app. */
export const SHOWN_IN_PAGE = /^(https?|about|data|blob):/i;

/** Script: gives `tell` the address of each link that she presses, unless it `stays`. Presses that a script makes up don't count. */
export const linkPresses = (tell: string, stays: RegExp) => `
  addEventListener('click', (event) => {
    const link = event.isTrusted && !event.defaultPrevented && event.target.closest('a[href]');
    if (!link || ${stays}.test(link.getAttribute('href')) || ${stays}.test(link.href)) return;
    event.preventDefault();
    (${tell})(link.href);
  }, true);
`;
