/**
 * A browser has no outside services. The page hears what a phone would have sent: journeys and
 * developers listen for "outside-call", whose `detail` is `{service, call, args}`.
 */
export const outsideCalls =
  (service: string) =>
  (call: string, ...args: unknown[]) => {
    window.dispatchEvent(new CustomEvent('outside-call', { detail: { service, call, args } }));
  };
