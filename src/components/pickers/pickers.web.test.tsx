import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { AppText } from '@/design/text';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { hidePickerIfVisible } from './activePicker';
import { initializeAndActivatePicker } from './initializeAndActivatePicker';
import { PickerHost } from './PickerHost';
import { useMinutesSecondsPicker } from './useMinutesSecondsPicker';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
const selected = jest
  .spyOn(TrackingServices.Mparticle, 'logPopupOptionSelected')
  .mockResolvedValue();

const onChange = jest.fn();
function EditTime() {
  const { onEditTime } = useMinutesSecondsPicker(20, 125, onChange, 'Time Picker');
  return <AppText role="button" text="Edit" onPress={onEditTime} />;
}

const press = (text: string) => {
  const buttons = [...document.querySelectorAll<HTMLElement>('[role=button], [role=radio]')];
  act(() => buttons.find((button) => button.textContent === text)?.click());
};
const chosen = () =>
  [...document.querySelectorAll('[role=radio][aria-checked=true]')].map((row) => row.textContent);

beforeEach(() => {
  document.body.innerHTML = '<div></div>';
  act(() =>
    createRoot(document.body.firstElementChild as Element).render(
      <>
        <EditTime />
        <PickerHost />
      </>,
    ),
  );
});
afterEach(() => act(hidePickerIfVisible));

test('the time picker stands on the time it was given and reports the one that was picked', () => {
  press('Edit');
  expect(chosen()).toEqual(['2', '5']);
  press('1');
  press('Confirm');
  expect(onChange).toHaveBeenCalledWith(65);
  expect(selected).toHaveBeenCalledWith({ popup_name: 'Time Picker', popup_option: 'Confirm' });
});

test('two wheels that turn at once both count, before they have come to rest', () => {
  press('Edit');
  act(() => {
    for (const [index, wheel] of document.querySelectorAll('[role=radiogroup]').entries()) {
      wheel.scrollTop = (index === 0 ? 7 : 33) * 40 + 9;
      wheel.dispatchEvent(new Event('scroll'));
    }
  });
  press('Confirm');
  expect(onChange).toHaveBeenCalledWith(7 * 60 + 33);
});

test('a picker of one column gives a list of one value, under the names of its own buttons', () => {
  const onPickerConfirm = jest.fn();
  const pickerData = ['Vegan', 'A diet with a very long name'];
  act(() =>
    initializeAndActivatePicker(
      { pickerData, pickerConfirmBtnText: 'Choose', onPickerConfirm },
      'Diet',
    ),
  );
  press('A diet with a very l...');
  press('Choose');
  expect(onPickerConfirm).toHaveBeenCalledWith(['A diet with a very long name']);
  expect(selected).toHaveBeenCalledWith({ popup_name: 'Diet', popup_option: 'Choose' });
});
