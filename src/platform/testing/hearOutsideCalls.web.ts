export type OutsideCall = { service: string; call: string; args: unknown[] };

/** For tests: everything that outside services are told from now on, or what one of them is told. */
export function hearOutsideCalls(service?: string) {
  const heard: OutsideCall[] = [];
  window.addEventListener('outside-call', (event) => {
    const { detail } = event as CustomEvent<OutsideCall>;
    if (!service || detail.service === service) heard.push(detail);
  });
  return heard;
}
