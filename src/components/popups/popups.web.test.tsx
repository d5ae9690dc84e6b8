import { act, type ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { ActionConfirmModal } from './ActionConfirmModal';
import { BottomPopupModal } from './BottomPopupModal';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const story: unknown[] = [];
const { Mparticle } = TrackingServices;
jest
  .spyOn(Mparticle, 'logPopupOpenEvent')
  .mockImplementation(async (event) => void story.push(['Popup Opened', event.popup_name]));
jest
  .spyOn(Mparticle, 'logPopupOptionSelected')
  .mockImplementation(async (event) => void story.push([event.popup_name, event.popup_option]));

let root: Root;
function show(content: ReactNode) {
  act(() => root.render(content));
}
const find = (id: string) => document.querySelector<HTMLElement>(`[data-testid=${id}]`);
const press = (id: string) => act(() => find(id)?.click());
const pressBack = () =>
  act(() => document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' })));

beforeEach(() => {
  story.splice(0);
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
// What moves in a pop-up would otherwise go on after the tests.
afterEach(() => act(() => root.unmount()));

test.each([
  ['yesBtn', { confirmText: 'Yes' }, 'Yes', 'confirmed'],
  ['yesBtn', {}, 'Confirm', 'confirmed'],
  ['noBtn', {}, 'Cancel', 'declined'],
  ['noBtn', { declineText: 'Later', cancelActionButtonType: 0 as const }, 'Later', 'declined'],
])('%s of a question with %j reports "%s" before it acts', (id, texts, option, result) => {
  show(
    <ActionConfirmModal
      isVisible
      theme="Referral Consent"
      {...texts}
      onConfirm={() => story.push('confirmed')}
      onDecline={() => story.push('declined')}
    />,
  );
  press(id);
  expect(story).toEqual([
    ['Popup Opened', 'Referral Consent'],
    ['Referral Consent', option],
    result,
  ]);
});

test('while what was confirmed is being done there is nothing to press', () => {
  const nothing = () => {};
  show(
    <ActionConfirmModal
      isVisible
      theme="x"
      actionInProgress
      onConfirm={nothing}
      onDecline={nothing}
    />,
  );
  expect(find('confirmationModal')).not.toBeNull();
  expect([find('yesBtn'), find('noBtn')]).toEqual([null, null]);
});

test('the back button declines a question, unless that would lose something', () => {
  const answer = (name: string) => () => story.push(name);
  const question = { isVisible: true, theme: 'x', onConfirm: answer('confirmed') };
  show(<ActionConfirmModal {...question} onDecline={answer('declined')} />);
  pressBack();
  show(<ActionConfirmModal {...question} onDecline={answer('lost')} onBack={answer('kept')} />);
  pressBack();
  expect(story.slice(1)).toEqual([['x', 'Cancel'], 'declined', 'kept']);
});

test('a bottom pop-up closes by its cross, by the ground and by the back button', () => {
  const onClosePressed = jest.fn();
  show(<BottomPopupModal onClosePressed={onClosePressed} />);
  press('closeTitleHeaderBtn');
  press('modalBackdrop');
  pressBack();
  expect(onClosePressed).toHaveBeenCalledTimes(3);

  show(<BottomPopupModal onClosePressed={onClosePressed} disableClosing stickToTop />);
  press('closeTitleHeaderBtn');
  pressBack();
  expect(onClosePressed).toHaveBeenCalledTimes(3);
  expect(find('modalBackdrop')).toBeNull();
});
