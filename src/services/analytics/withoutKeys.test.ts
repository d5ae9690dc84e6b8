import { healthStore } from '@/platform/healthStore';
import { messagingService } from '@/platform/messagingService';
import { pushMessages } from '@/platform/pushMessages';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { Analytics } from './Analytics';

test('a phone without the keys of the outside services works without them', async () => {
  await Analytics.init();
  Analytics.track('Join Now', {}, true);
  Analytics.trackError('Sync failed', new Error('offline'));
  Analytics.set({ Goal: 'Strength' });
  await TrackingServices.Mparticle.identifyUser({ id: 7, email: 'ada@example.com' });
  await TrackingServices.Mparticle.logEvent('Started');
  expect(await messagingService.getContentCards()).toEqual([]);
  expect(await messagingService.setPushSubscription('optedin')).toBe(true);
  expect(await pushMessages.getToken()).toBeUndefined();
  pushMessages.onMessage(() => {})();
  expect(healthStore).toBeDefined();
});
