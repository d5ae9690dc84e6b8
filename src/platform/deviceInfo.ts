import { nativeApplicationVersion } from 'expo-application';
import { DeviceType, deviceType, modelId, modelName } from 'expo-device';

const KINDS: Partial<Record<DeviceType, string>> = {
  [DeviceType.PHONE]: 'Handset',
  [DeviceType.TABLET]: 'Tablet',
  [DeviceType.DESKTOP]: 'Desktop',
  [DeviceType.TV]: 'Tv',
};

/** What the back ends are told about the device. */
export const deviceInfo = {
  /** An iPhone has an identifier, an Android phone the name of its model. */
  model: String(modelId ?? modelName ?? 'unknown'),
  kind: KINDS[deviceType ?? DeviceType.UNKNOWN] ?? 'unknown',
  appVersion: nativeApplicationVersion ?? 'unknown',
};
