import { openExternal } from './openExternal';

/** For a view of the phone: it shows web pages itself, all else opens outside it. */
export function staysInPage({ url }: { url: string }) {
  if (/^(https?|about|data|blob):/i.test(url)) return true;
  openExternal(url);
  return false;
}
