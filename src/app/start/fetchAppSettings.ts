import { Analytics } from '@/services/analytics/Analytics';
import { fitnessApi } from '@/services/api/clients';
import type { RemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';

/** Null when they cannot be had in time. */
export async function fetchAppSettings() {
  const [error, response] = await fitnessApi.fetch<RemoteAppSettings>('/app-settings', {
    timeout: 4000,
  });
  if (!response) Analytics.trackError('Unable to fetch App Settings', error);
  return response?.data ?? null;
}
