import { Analytics } from '@/services/analytics/Analytics';
import { api } from '@/services/api/clients';

/** Lets the server work out which week of her program the member has reached. */
export async function updateGuideWeekNumber() {
  const [error] = await api.fetch('/users/update-guide-week-number', { method: 'post' });
  if (error) Analytics.trackError('UPDATE_GUIDE_WEEK_NUMBER_FAILURE', error);
  return null;
}
