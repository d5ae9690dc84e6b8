import { isIos } from '@/platform/os';
import { pushMessages } from '@/platform/pushMessages';
import { Analytics } from '@/services/analytics/Analytics';
import type { ApiFailure } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';

/** A device that the server sends push messages to. */
export type UserDevice = { registration_id: string; type: 'android' | 'ios'; active: boolean };

const type = isIos ? 'ios' : 'android';

/** Makes sure that the server knows this device. Failures are reported, never thrown. */
export async function verifyFcmToken(knownToken?: string) {
  try {
    const token = knownToken || (await pushMessages.getToken());
    if (token) await registerDevice(token);
    else Analytics.trackError('Invalid FCM Token');
  } catch {
    Analytics.trackError('FCM Device not identified');
  }
}

async function registerDevice(token: string) {
  const [error, response] = await fetchList<UserDevice>('/users/devices/');
  if (!response) throw reported(error, 'FE: Unable fetch user devices');

  // The server keeps one device for each member; others in its list are older than that rule.
  const [device] = response.data;
  if (!device) {
    const payload = { registration_id: token, type };
    const [refusal, created] = await api.fetch('/users/devices/', { method: 'post', payload });
    if (!created) throw reported(refusal, 'FE: Unable to register user device');
  } else if (device.registration_id !== token || !device.active) {
    await updateDevice(device.registration_id, { registration_id: token, type, active: true });
  }
}

/** At sign-out, which it never holds up: the server keeps the device and sends it nothing. */
export async function deactivateUserFcmToken() {
  const token = await pushMessages.getToken().catch(() => undefined);
  if (token) await updateDevice(token, { registration_id: token, type, active: false });
}

async function updateDevice(registeredToken: string, payload: UserDevice) {
  const [error, response] = await api.fetch(path`/users/devices/${registeredToken}/`, {
    method: 'patch',
    payload,
  });
  if (!response) reported(error, 'Error updating user FCM token');
}

/** Reports a failed call in the server's words, or in these when it did not answer. */
function reported(failure: ApiFailure | null, withoutAnswer: string) {
  const answer = (failure?.data ?? {}) as { detail?: string; message?: string };
  const message = failure?.status
    ? (answer.detail ?? answer.message ?? 'Unknown error')
    : withoutAnswer;
  Analytics.trackError(message, failure);
  return new Error(message);
}
