import { isRecord } from '@/helpers/functions';
import { EventType } from '@/services/customerData/names';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { Analytics } from './Analytics';

type Values = Record<string, unknown>;

/** An event that a server wants recorded, and where. */
export type EventTrackingEntry = {
  event_name: string;
  properties?: Values | null;
  mixpanel?: boolean | null;
  braze?: boolean | null;
  mparticle?: boolean | null;
  mparticle_event_type?: number | null;
  user_attributes?: UserAttributeUpdate[] | null;
};

export type UserAttributeUpdate = {
  mparticle?: boolean | null;
  attributes_to_set?: Values | null;
  set_as_super_attributes?: boolean | null;
  attributes_to_increment?: Values | null;
  attributes_to_unset?: string[] | null;
};

type Answer = {
  data?: unknown;
  headers: Record<string, string>;
  config: { meta?: { trackingData: Values } };
};

/**
 * Records the events that an answer asks for, in its body or else in its header. The client then
 * takes `event_tracking` out of the body.
 */
export function handleEventTrackingOnApiResponse({ data, headers, config }: Answer) {
  const entries = (isRecord(data) && data.event_tracking) || readHeader(headers.event_tracking);
  if (!Array.isArray(entries)) return;
  for (const entry of entries.filter(isEntry)) track(entry, config.meta?.trackingData);
}

const isEntry = (entry: unknown): entry is EventTrackingEntry =>
  isRecord(entry) &&
  typeof entry.event_name === 'string' &&
  entry.event_name !== '' &&
  (entry.properties == null || isRecord(entry.properties));

function track(entry: EventTrackingEntry, trackingData: Values | undefined) {
  const { event_name: event, properties } = entry;
  Analytics.track(event, properties ?? {}, entry.braze, true, entry.mixpanel);
  if (entry.mparticle) {
    TrackingServices.Mparticle.logEventWithType(
      event,
      entry.mparticle_event_type || EventType.Other,
      { ...properties, ...trackingData },
    );
  }
  handleUserAttributeTrackingOnApiResponse(entry.user_attributes);
}

export function handleUserAttributeTrackingOnApiResponse(updates: unknown) {
  if (!Array.isArray(updates)) return;
  for (const update of updates.filter(isRecord) as UserAttributeUpdate[]) {
    if (update.mparticle) applyUpdate(update);
  }
}

function applyUpdate(update: UserAttributeUpdate) {
  const { Mparticle } = TrackingServices;
  const { attributes_to_set, attributes_to_increment, attributes_to_unset } = update;

  if (isRecord(attributes_to_set)) {
    if (update.set_as_super_attributes) {
      Mparticle.setProfileAttributesAndSuperProperties(attributes_to_set);
    } else {
      Mparticle.setMparticleProfileAttributes(attributes_to_set);
    }
  }
  if (isRecord(attributes_to_increment)) {
    for (const [name, amount] of Object.entries(attributes_to_increment)) {
      if (typeof amount === 'number') Mparticle.incrementAttribute(name, amount);
    }
  }
  if (Array.isArray(attributes_to_unset)) {
    Mparticle.unsetAttributesAndEventSuperProperties(attributes_to_unset);
  }
}

/** The header writes its list as Python does: 'text', True, False, None. */
function readHeader(text = ''): unknown {
  const json = text
    .replaceAll("'", '"')
    .replaceAll(': True', ': true')
    .replaceAll(': False', ': false')
    .replaceAll(': None', ': null');
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}
