const isAbsolute = (path: string) => /^https?:\/\//i.test(path);

/** The address of a path under a base. Lists name their next page by its whole address. */
export const resolveAddress = (baseURL: string, path: string) =>
  isAbsolute(path) ? path : `${baseURL}/${path.replace(/^\/+/, '')}`;

/** Whether an address belongs to the server of a base; only there may a credential go. */
export const isOwnServer = (baseURL: string, url: string) =>
  new URL(url).origin === new URL(baseURL).origin;
