/** An opening of the app, as the service for links reports it. */
export type LinkClick = { error?: string | null; params?: Record<string, unknown> };

/** The service does not open pages, so there is nothing to tell. */
export const onLinkClick = (_listener: (click: LinkClick) => void) => () => {};
