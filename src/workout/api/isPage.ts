import type { ApiResponse } from '@/services/api/ApiClient';

/** A proxy, or a server under maintenance, can answer anything with a page and a good status. */
export const isPage = ({ headers }: ApiResponse) =>
  headers['content-type']?.includes('text/html') ?? false;
