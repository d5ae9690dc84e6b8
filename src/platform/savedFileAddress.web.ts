/** A browser keeps no files for the app: what is kept for later has its address on the server. */
export const savedFileAddress = (path: string) => path;
