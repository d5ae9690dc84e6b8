/** What the page was opened with, as `?link=Planner`. */
export const openedWith = new URLSearchParams(location.search);

/** In a wide window the app stands in a page within this same page, whose address a reload would open again. */
const pages = window.frameElement ? [window, window.parent] : [window];

/** Takes names with their values out of the address that she sees, shares and loads again. */
export function hideFromAddress(names: string[]) {
  for (const { location, history } of pages) {
    const address = new URL(location.href);
    for (const name of names) address.searchParams.delete(name);
    history.replaceState(history.state, '', address);
  }
}
