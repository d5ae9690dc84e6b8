import { pageAddress, type WebFrameProps } from './WebFrameProps';

const SANDBOX = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** A page of the web by its address. It fills its place, and cannot speak to the app. */
export function WebFrame({ url }: WebFrameProps) {
  const address = pageAddress(url);
  return (
    <iframe
      src={address}
      title="Page"
      // Forms may need the storage of their own site. A page of the app's own would get hold of the app with it.
      sandbox={isOfOtherSite(address) ? `${SANDBOX} allow-same-origin` : SANDBOX}
      style={{ flex: 1, border: 0 }}
    />
  );
}

const isOfOtherSite = (address: string) =>
  /^http/i.test(address) && URL.canParse(address) && new URL(address).origin !== location.origin;
