import { keyValueStore } from '@/platform/keyValueStore';

/** The weight unit that this device remembers. */
export const getDefaultMetrics = () => keyValueStore.getItem('default-metrics');
