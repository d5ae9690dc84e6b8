import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { type Disclaimer, getDisclaimerByType } from '../api/getDisclaimerByType';
import { ProgramDisclaimer } from './ProgramDisclaimer';
import { useDisclaimer } from './useDisclaimer';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../api/getDisclaimerByType');

let page: HTMLElement;
let disclaimer: ReturnType<typeof useDisclaimer>;
const goOn = jest.fn();

function Screen() {
  disclaimer = useDisclaimer();
  return disclaimer.shown && <ProgramDisclaimer {...disclaimer.shown} />;
}
beforeEach(() => {
  page = document.createElement('div');
  act(() => createRoot(page).render(<Screen />));
});

const text = (disclaimerTitle: string) => ({ disclaimerTitle }) as Disclaimer;
const answerWith = (answer: Promise<Disclaimer | null>) =>
  jest.mocked(getDisclaimerByType).mockReturnValueOnce(answer);

test('there is no way on before she agrees, nor after she has thought again', async () => {
  const report = jest.spyOn(TrackingServices.Mparticle, 'logPopupOptionSelected');
  answerWith(Promise.resolve(text('Your First Trimester')));
  await act(() => disclaimer.ask('PPN_TRIMESTER_1', goOn));
  const box = page.querySelector('[role=checkbox]') as HTMLElement;
  const button = [...page.querySelectorAll<HTMLElement>('[role=button]')].at(-1);

  for (const ways of [1, 1, 2]) {
    act(() => box.click());
    act(() => button?.click());
    expect(goOn).toHaveBeenCalledTimes(ways);
  }
  expect(report.mock.calls.map(([{ popup_option }]) => popup_option)).toEqual([true, false, true]);
});

test('a late text does not take the place of that for her last choice', async () => {
  let arrive = (_disclaimer: Disclaimer) => {};
  answerWith(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  answerWith(Promise.resolve(text('Your Third Trimester')));
  await act(async () => {
    const first = disclaimer.ask('PPN_TRIMESTER_1', goOn);
    await disclaimer.ask('PPN_TRIMESTER_3', goOn);
    arrive(text('Your First Trimester'));
    await first;
  });
  expect(page.textContent).toContain('Your Third Trimester');
});

test('without its text she hears that something is wrong, and can try again', async () => {
  answerWith(Promise.resolve(null));
  await act(() => disclaimer.ask('PPN_WORKOUT', goOn));
  expect(alert).toHaveBeenCalledWith(Errors.ERROR, Errors.GENERIC);
  expect(page.textContent).toBe('');

  answerWith(Promise.resolve(text('Before You Start')));
  await act(() => disclaimer.ask('PPN_WORKOUT', goOn));
  expect(page.textContent).toContain('Before You Start');
});
