/** No notification starts a page. */
export const launchNotification = async (): Promise<Record<string, unknown> | null> => null;
