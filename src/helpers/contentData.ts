/*
 * Finds single entries in content that comes in named groups. Both lookups give the first entry
 * whose name matches, or undefined when the group or the name is absent.
 */
import type { ContentItemKeys } from '@/constants/enums';

export type ContentEntry = {
  name: string;
  value?: string | null;
  rich_text_value?: string | null;
  image?: string | null;
};

/** The texts and pictures that the content service delivers, in groups. */
export type ContentData = Record<string, ContentEntry[] | undefined>;

export const getContentDataForKeyByName = (
  key: ContentItemKeys | 'hours' | 'sub_header',
  name: string,
  contentData: ContentData = {},
) => contentData[key]?.find((entry) => entry.name === name);

/**
 * No default here: unlike above, `contentData` must be given.
 */
export const getImageClassFromContentData = (contentData: ContentData, name: string) =>
  contentData.image?.find((entry) => entry.name === name);
