export type WebFrameProps = {
  /** Anything but a web address shows an empty page. */
  url?: string | null;
  /** The page did not load. A browser never tells. */
  onFailure: () => void;
};

/** What a page that is shown by its address loads. */
export const pageAddress = (url?: string | null) =>
  url && /^https?:\/\//i.test(url) ? url : 'about:blank';
