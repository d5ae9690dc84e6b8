/*
 * Loads the content entries and stores them grouped by local_name, so entries that share a name
 * stay together. After a failure the store is left as it was, and the caller gets the answer
 * either way.
 */
import type { ContentEntry } from '@/helpers/contentData';
import { groupBy } from '@/helpers/lists';
import { fetchList } from '@/services/api/fetchList';
import { storeContentData } from '@/store/general';
import type { AppDispatch } from '@/store/store';

/** Fetches the texts and pictures that are kept on the server. */
export const getContentData = () => async (dispatch: AppDispatch) => {
  const answer = await fetchList<ContentEntry & { local_name: string }>('/content/');
  const [, response] = answer;
  if (response) {
    dispatch(storeContentData(groupBy(response.data, ({ local_name }) => local_name)));
  }
  return answer;
};
