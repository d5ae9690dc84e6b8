import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { healthStore } from '@/platform/healthStore';
import { HealthPermissionPanel } from './HealthPermissionPanel';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const NEVER_ASKED = 0;
const REFUSED = 1;
const ALLOWED = 2;

test.each([
  ['never asked, who allows it', NEVER_ASKED, ALLOWED, { asked: 1, sentToHealth: 0, isOn: true }],
  ['never asked, who refuses', NEVER_ASKED, REFUSED, { asked: 1, sentToHealth: 0, isOn: false }],
  ['who refused before', REFUSED, REFUSED, { asked: 0, sentToHealth: 1, isOn: false }],
])('the switch of a member %s', async (_who, before, answer, outcome) => {
  let permission = before;
  jest.spyOn(healthStore, 'writePermission').mockImplementation(async () => permission);
  const ask = jest.spyOn(healthStore, 'requestPermissions').mockImplementation(async () => {
    permission = answer;
    return true;
  });
  ask.mockClear();
  const openHealth = jest.fn();

  const page = document.createElement('div');
  const setting = { title: 'Share Active Minutes', subtitle: '', read: '', write: 'workouts' };
  await act(async () =>
    createRoot(page).render(
      <HealthPermissionPanel setting={setting} redirectAppleHealthApp={openHealth} />,
    ),
  );
  const control = page.querySelector('[role=switch]') as HTMLInputElement;
  await act(async () => control.click());

  expect({
    asked: ask.mock.calls.length,
    sentToHealth: openHealth.mock.calls.length,
    isOn: control.checked,
  }).toEqual(outcome);
});
