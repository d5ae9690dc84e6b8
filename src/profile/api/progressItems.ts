import { LONGEST_UPLOAD } from '@/constants/time';
import { formFile } from '@/platform/formFile';
import { api } from '@/services/api/clients';
import { deleteRecord } from '@/services/api/deleteRecord';
import { fetchList } from '@/services/api/fetchList';
import { insist } from '@/services/api/insist';
import { path } from '@/services/api/path';
import type { ApiResult } from '@/services/api/sendRequest';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { weightUnitForServer } from '@/workout/rules/weightUnits';
import {
  type ProgressItem,
  progressItemDeleted,
  progressItemUpdated,
  storeProgressItems,
} from '../state/progress';
import { photoBegun, photoLeft, photoSettled } from '../state/unfinishedPhotos';

/** What she writes; the server keeps more. */
type Written = Pick<ProgressItem['metadata'], 'date' | 'weight_value' | 'weight_unit' | 'notes'>;

export type NewProgressItem = {
  /** Where the photo lies on the device. */
  url: string;
  filename: string;
  type: string;
  /** No other entry has its date. */
  metadata: Written;
};

/** An entry as the server has it. */
type ServerItem = {
  id: number;
  photo: string | null;
  created_at: string;
  weight_value: number | null;
  weight_unit: string;
  notes: string | null;
};

const ITEMS = '/users/progress-items/';
const pathOf = (id: number) => path`/users/progress-items/${id}/`;

const fromServer = (item: ServerItem): ProgressItem => ({
  url: item.photo,
  key: item.id,
  metadata: {
    ...item,
    date: Number.parseInt(item.created_at, 10) || 0,
    notes: item.notes ?? '',
    weight_unit: item.weight_unit === 'LBS' ? 'lb' : 'kg',
  },
});

const forServer = <Item extends Written>(item: Item) => ({
  ...item,
  weight_value: Number.parseFloat(String(item.weight_value)) || null,
  weight_unit: weightUnitForServer(item.weight_unit),
});

/** Without an id it is no entry, and without photo and date there is nothing to show. */
const check = (item: ServerItem) => (item.id && (item.photo || item.created_at) ? item : null);
const fetchEntries = () => fetchList<ServerItem>(ITEMS, { check });

let newest = 0;

/** Only the answer to the newest request counts, and none that may be older than the list as it is now. */
export const getProgressItems = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  newest += 1;
  const own = newest;
  for (;;) {
    const before = getState().progress.progressItems;
    const [error, response] = await fetchEntries();
    if (error) return [error, null] as const;
    if (own === newest && getState().progress.progressItems !== before) continue;
    if (own === newest) await dispatch(showItems(response.data.map(fromServer)));
    return [null, response] as const;
  }
};

/** Entries whose photo did not get through are not shown. Once she has left their form they are deleted. */
const showItems =
  (items: ProgressItem[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { unfinishedPhotos } = getState().offlineData;
    const isUnfinished = ({ url, metadata }: ProgressItem) =>
      !url && metadata.date in unfinishedPhotos;
    dispatch(storeProgressItems(items.filter((item) => !isUnfinished(item))));

    const left = Object.keys(unfinishedPhotos).filter((date) => unfinishedPhotos[date]);
    const clearAway = async (date: string) => {
      const item = items.find((one) => isUnfinished(one) && one.metadata.date === Number(date));
      const [error] = item ? await deleteRecord(pathOf(item.key)) : [null];
      if (!error) dispatch(photoSettled(date));
    };
    await Promise.all(left.map(clearAway));
  };

/** She has left the form of a new entry. What came of that is shown or cleared away. */
export const leaveProgressItem = (date: number) => (dispatch: AppDispatch) => {
  dispatch(photoLeft(date));
  return dispatch(getProgressItems());
};

// What fails from here on is said to her.

/** Logs a photo. After a failure it goes on with what the server has of the entry. */
export const createProgressItem = (item: NewProgressItem) => async (dispatch: AppDispatch) => {
  const { date } = item.metadata;
  dispatch(photoBegun(date));
  const result = await sendItem(item);
  dispatch(result[1] ? photoSettled(date) : tellFailure());
  return result;
};

async function sendItem({ url, filename, type, metadata }: NewProgressItem) {
  const payload = new FormData();
  try {
    payload.append('photo', await formFile(url, filename, type));
  } catch (error) {
    return [error as Error, null] as const;
  }
  const [error, entry] = await insist(() => storeEntry(metadata));
  if (error) return [error, null] as const;
  const address = pathOf(entry.data.id);
  return insist(() => api.fetch(address, { method: 'patch', payload, timeout: LONGEST_UPLOAD }));
}

/** The server may have the entry from an earlier try, even if its answer never came. */
async function storeEntry(written: Written): Promise<ApiResult<ServerItem>> {
  const [error, all] = await fetchEntries();
  if (error) return [error, null];
  const entry = { ...forServer(written), created_at: String(written.date) };
  const begun = all.data.find(({ created_at }) => created_at === entry.created_at);
  return begun ? putItem({ ...begun, ...entry }) : sendEntry('post', ITEMS, entry);
}

/** The photo has a request of its own. */
const putItem = ({ photo: _photo, ...item }: ServerItem) =>
  insist(() => sendEntry('put', pathOf(item.id), item));

/** Only an answer that holds the entry tells that the server has it. */
async function sendEntry(
  method: 'post' | 'put',
  address: string,
  payload: object,
): Promise<ApiResult<ServerItem>> {
  const [error, response] = await api.fetch<ServerItem | null>(address, { method, payload });
  if (error) return [error, null];
  const { data } = response;
  return data?.id ? [null, { ...response, data }] : [new Error('No entry'), null];
}

export const updateProgressItem =
  ({ metadata }: ProgressItem) =>
  async (dispatch: AppDispatch) => {
    const result = await putItem(forServer(metadata));
    const [, response] = result;
    dispatch(response ? progressItemUpdated(fromServer(response.data)) : tellFailure());
    return result;
  };

export const deleteProgressItem = (item: ProgressItem) => async (dispatch: AppDispatch) => {
  const result = await deleteRecord(pathOf(item.metadata.id));
  dispatch(result[1] ? progressItemDeleted(item) : tellFailure());
  return result;
};
