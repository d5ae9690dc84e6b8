import { alert } from './alert';

/** Offers an address by the browser's own share call; without one the member gets to see it, to copy it. */
export async function shareLink(address: string, title: string) {
  if (!navigator.share) return alert(title, address);
  try {
    await navigator.share({ title, url: address });
  } catch {
    // She thought better of it.
  }
}
