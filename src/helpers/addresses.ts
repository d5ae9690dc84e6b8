import { settings } from '@/constants/settings';

export const isValidImageURL = (address?: string | null) => !!address?.includes('http');

/**
 * A paging link of the API, which may name http although the API is reached through https. The last
 * page has none.
 */
export const checkUrl = (link?: string | null) =>
  link && settings.API_URL.startsWith('https:') ? link.replace(/^http:/, 'https:') : link;
