export type LivePageProps = {
  html: string;
  /** Gets what the page posts. Pages that its links lead to are not heard. */
  onMessage: (text: string) => void;
};
