import { LONGEST_UPLOAD } from '@/constants/time';
import { formFile } from '@/platform/formFile';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import type { AppDispatch, RootState } from '@/store/store';
import { weightUnitForServer } from '@/workout/rules/weightUnits';
import {
  type ProgressItem,
  progressItemDeleted,
  progressItemUpdated,
  setUnfinished,
  storeProgressItems,
} from '../state/progress';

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

/** Of new entries whose photo did not get through, those that she has left are deleted here. */
export const getProgressItems = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const [error, response] = await fetchList<ServerItem>(ITEMS);
  if (error) return [error, null] as const;

  const { unfinished } = getState().progress;
  const items = response.data.map(fromServer);
  const left = items.filter(({ url, metadata }) => !url && unfinished.includes(metadata.date));
  dispatch(storeProgressItems(items.filter((item) => !left.includes(item))));
  await Promise.all(left.map(({ key }) => api.fetch(pathOf(key), { method: 'delete' })));
  return [null, response] as const;
};

/** For when she leaves a new entry, and comes to a screen that doesn't ask for the list. */
export const clearAwayUnfinished =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().progress.unfinished.length > 0) await dispatch(getProgressItems());
  };

/** Logs a photo. After a failure it goes on with what the server has of the entry. */
export const createProgressItem =
  (item: NewProgressItem) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { date } = item.metadata;
    const wasTried = getState().progress.unfinished.includes(date);
    dispatch(setUnfinished(date, false));
    const result = await sendItem(item, wasTried);
    if (result[0]) dispatch(setUnfinished(date, true));
    return result;
  };

async function sendItem({ url, filename, type, metadata }: NewProgressItem, wasTried: boolean) {
  const payload = new FormData();
  try {
    payload.append('photo', await formFile(url, filename, type));
  } catch (error) {
    return [error as Error, null] as const;
  }
  const [error, entry] = await storeEntry(metadata, wasTried);
  if (error) return [error, null] as const;
  return api.fetch(pathOf(entry.data.id), { method: 'patch', payload, timeout: LONGEST_UPLOAD });
}

async function storeEntry(written: Written, wasTried: boolean) {
  const entry = { ...forServer(written), created_at: String(written.date) };
  if (wasTried) {
    // The server may have the entry even if its answer never came.
    const [error, all] = await fetchList<ServerItem>(ITEMS);
    if (error) return [error, null] as const;
    const begun = all.data.find(({ created_at }) => created_at === entry.created_at);
    if (begun) return putItem({ ...begun, ...entry });
  }
  return api.fetch<ServerItem>(ITEMS, { method: 'post', payload: entry });
}

/** The photo has a request of its own. */
const putItem = ({ photo: _photo, ...item }: ServerItem) =>
  api.fetch<ServerItem>(pathOf(item.id), { method: 'put', payload: item });

export const updateProgressItem =
  ({ metadata }: ProgressItem) =>
  async (dispatch: AppDispatch) => {
    const result = await putItem(forServer(metadata));
    const [, response] = result;
    if (response) dispatch(progressItemUpdated(fromServer(response.data)));
    return result;
  };

export const deleteProgressItem = (item: ProgressItem) => async (dispatch: AppDispatch) => {
  const result = await api.fetch(pathOf(item.metadata.id), { method: 'delete' });
  if (result[1]) dispatch(progressItemDeleted(item));
  return result;
};
