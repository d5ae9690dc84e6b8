/*
 * Checks when the two picture components load and which picture they choose. `show` draws into a
 * page of its own, `placeAt` pretends that everything stands at one height and lets time pass for
 * `InViewPort` to look, and `addressIn` reads the address of the drawn picture, undefined as long
 * as there is none.
 */
import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { AppText } from '@/design/text';
import { AdvancedBackgroundImage } from './AdvancedBackgroundImage';
import { AdvancedImage } from './AdvancedImage';
import { AlternativeImageType } from './alternativeImages';
import { CoveredContext } from './InViewPort';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();
// Places are measured against this window, 400 wide and 800 high.
Object.defineProperties(document.documentElement, {
  clientWidth: { value: 400 },
  clientHeight: { value: 800 },
});

const url = 'https://media.example/a.jpg?v=1';
const offline = 'file:///saved/a.jpg';

function show(content: ReactNode) {
  const page = document.createElement('div');
  act(() => createRoot(page).render(content));
  return page;
}
const addressIn = (page: HTMLElement) => page.querySelector('img')?.getAttribute('src');

function placeAt(top: number) {
  const frame = { left: 0, top, width: 100, height: 100 } as DOMRect;
  Element.prototype.getBoundingClientRect = () => frame;
  // Longer than the 300 ms between two looks, so that the new place is noticed.
  act(() => jest.advanceTimersByTime(400));
}

test('a picture loads once it is scrolled into sight, and stays loaded', () => {
  const page = show(<AdvancedImage url={url} />);
  placeAt(5000);
  expect(addressIn(page)).toBeUndefined();
  placeAt(300);
  expect(addressIn(page)).toBe(url);
  // Once wanted, the picture disables `InViewPort`, so nobody hears that it has left the window.
  placeAt(5000);
  expect(addressIn(page)).toBe(url);
});

test('a picture does not look for its place while its screen is covered', () => {
  const page = show(
    <CoveredContext value>
      <AdvancedImage url={url} />
    </CoveredContext>,
  );
  // This place is in sight; the context alone keeps the looks from starting.
  placeAt(300);
  expect(addressIn(page)).toBeUndefined();
});

test('offline the copy on the device is shown; behind content a picture of the app goes before it', () => {
  // `forcedLoad` makes the picture wanted from the first render, so these need no place.
  const props = { url, offline, isOffline: true, forcedLoad: true };
  const alternative = AlternativeImageType.VEGAN;
  expect(addressIn(show(<AdvancedImage {...props} alternative={alternative} />))).toBe(offline);
  expect(addressIn(show(<AdvancedBackgroundImage {...props} />))).toBe(offline);
  // With an alternative, the background passes on neither `url` nor `isOffline`, which leaves the
  // picture of the app.
  const shipped = show(<AdvancedBackgroundImage {...props} alternative={alternative} />);
  expect(shipped.querySelector('[data-testid=image-background-alternative]')).not.toBeNull();
});

test('without any picture nothing is drawn, but what stands on one', () => {
  // Without a source `AdvancedImage` returns null, while the background still draws its box and
  // children.
  expect(show(<AdvancedImage />).innerHTML).toBe('');
  const card = show(
    <AdvancedBackgroundImage>
      <AppText text="Title" />
    </AdvancedBackgroundImage>,
  );
  expect(card.textContent).toBe('Title');
});

test.each([AdvancedImage, AdvancedBackgroundImage])(
  'while another picture loads, the former is not shown in its place',
  (Picture) => {
    const page = document.createElement('div');
    const root = createRoot(page);
    const other = 'https://media.example/b.jpg?v=1';
    act(() => root.render(<Picture url={url} forcedLoad />));
    // The former picture has to count as loaded, or it could not linger while the other one loads.
    act(() => page.querySelector('img')?.dispatchEvent(new Event('load')));
    act(() => root.render(<Picture url={other} forcedLoad />));
    expect([...page.querySelectorAll('img')].map(({ src }) => src)).toEqual([other]);
  },
);
