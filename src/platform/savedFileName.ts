/**
 * The name of a kept file, from its path among the app's documents. Paths may hold parts of remote addresses: what
 * leads to another folder, or means something else in an address, is taken out.
 */
export const savedFileName = (path: string) => path.replace(/^\//, '').replace(/[^\w.-]/g, '_');
