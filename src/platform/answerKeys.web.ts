/** What presses an element, by its role. */
const KEYS = new Map([
  ['link', 'Enter'],
  ['checkbox', ' '],
  ['radio', ' '],
  ['switch', ' '],
  ['tab', ' '],
]);

/** A browser answers the keyboard for its own links and boxes. For those that the app draws, this does. */
export const answerKeys = () =>
  document.addEventListener(
    'keydown',
    (event) => {
      const element = event.target as HTMLElement;
      const isDrawn = element.matches?.('div, span');
      if (!isDrawn || event.key !== KEYS.get(element.getAttribute('role') ?? '')) return;
      // The space bar would scroll the page.
      event.preventDefault();
      if (!event.repeat) element.click();
    },
    // Whoever hears of the press first may keep it to themselves.
    true,
  );
