type Params = Record<string, unknown>;

/** The parameters that say something: neither empty, zero, false nor absent. */
export const getConditionalRequestParams = <Given extends object>(params: Given = {} as Given) =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value)) as Partial<Given>;

/** The query of an address, without its question mark. Absent values are left out, empty ones stay. */
export const makeQueryParams = (params: Params) =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** An address with parameters more. */
export const withParams = (address: string, params: Params) => {
  const query = makeQueryParams(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
};
