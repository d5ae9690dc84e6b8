/** A web page or video that a link names has to come through https. */
export const httpsIn = (param: string) => (params: Record<string, unknown>) =>
  String(params[param]).startsWith('https://');
