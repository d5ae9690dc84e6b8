import { keyValueStore } from './keyValueStore';

/** Where a page of another service leads back to the app: a page that tells its address and closes. */
export const returnAddress = `${location.origin}/return.html`;

/** Where the page that tells its address finds the one to which it has to lead on instead. */
const NEXT = 'next hosted page';

/**
 * Shows a page of another service in a small window until it leads back to `returnAddress`, and gives the whole address
 * that it leads to; null when the member closes the window. Anybody can lead there: only what `isAnswer` counts. The page
 * of `before` has to lead back first, in the same window: a browser opens one for each press.
 */
export function visitHostedPage(
  address: string,
  isAnswer: (reached: string) => boolean = () => true,
  before?: string,
): Promise<string | null> {
  // Both have done their work when they return.
  if (before) keyValueStore.setItem(NEXT, address);
  else keyValueStore.removeItem(NEXT);
  const page = window.open(before ?? address, 'hosted-page', 'popup,width=480,height=680');
  if (!page) return Promise.resolve(null);

  return new Promise((resolve) => {
    // Not the window's own messages: the other service may have cut its ties to this page.
    const channel = new BroadcastChannel('hosted page');
    const end = (reached: string | null) => {
      clearInterval(watch);
      channel.close();
      resolve(reached);
    };
    channel.onmessage = ({ data }) => {
      if (isAnswer(String(data))) end(String(data));
    };

    const watch = setInterval(() => {
      // A window without ties seems closed too. When it is, she is back here.
      if (!page.closed || !window.parent.document.hasFocus()) return;
      clearInterval(watch);
      // Its last word may still be on the way.
      setTimeout(() => end(null), 500);
    }, 500);
  });
}
