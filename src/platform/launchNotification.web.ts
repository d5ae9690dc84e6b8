/** No notification starts a page. */
export const launchNotification = {
  read: () => {},
  take: async (): Promise<Record<string, unknown> | null> => null,
};
