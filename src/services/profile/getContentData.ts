import type { ContentEntry } from '@/helpers/contentData';
import { groupBy } from '@/helpers/lists';
import { api } from '@/services/api/clients';
import { storeContentData } from '@/store/general';
import type { AppDispatch } from '@/store/store';

/** Fetches the texts and pictures that are kept on the server. */
export const getContentData = () => async (dispatch: AppDispatch) => {
  const [, response] = await api.fetch<(ContentEntry & { local_name: string })[] | null>(
    '/content/',
  );
  if (response?.data) {
    dispatch(storeContentData(groupBy(response.data, ({ local_name }) => local_name)));
  }
};
