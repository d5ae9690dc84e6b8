import { pageAddress, type WebPageProps } from './WebPageProps';

/** A page of the web inside the app. It fills its place, and cannot speak to the app. */
export const WebPage = ({ url }: WebPageProps) => (
  <iframe
    src={pageAddress(url)}
    title="Page"
    sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
    style={{ flex: 1, border: 0 }}
  />
);
