const external = /^(https?:\/\/|mailto:|tel:|rivazuru:\/\/)/i;

/** The address as it may be handed to the system; null for any other kind, such as `javascript:`. */
export function externalAddress(address: string) {
  const trimmed = address.trim();
  return external.test(trimmed) ? trimmed : null;
}
