import { externalAddress } from './externalAddress';

/** Opens an address outside the app and tells whether it opened. */
export async function openExternal(address: string) {
  const allowed = externalAddress(address);
  if (!allowed || !URL.canParse(allowed)) return false;

  if (/^http/i.test(allowed)) {
    const tab = window.open(allowed);
    if (tab) tab.opener = null;
    return tab !== null;
  }

  location.assign(/^rivazuru:/i.test(allowed) ? ownLink(allowed) : allowed);
  return true;
}

/** No browser knows the app's own scheme, so the page follows such a link itself. */
function ownLink(address: string) {
  const page = new URL(location.href);
  page.searchParams.set('link', address.replace(/^rivazuru:\/\/DeepLink\//i, ''));
  return page;
}
