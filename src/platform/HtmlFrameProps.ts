export type HtmlFrameProps = {
  html: string;
  onLoad: () => void;
  /** Gets the height of the content, as the page tells it. */
  onHeight: (height: number) => void;
  /** Gets the address of a link that was followed. The page stays. */
  onLink: (address: string) => void;
};
