/** A small promotion that the marketing team shows to chosen members. */
export type ContentCard = {
  id: string;
  url?: string;
  image?: string;
  /** The marketing team's own values, such as `type`, `id`, `order` and `location`. */
  extras: Record<string, string>;
};
