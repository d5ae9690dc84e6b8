import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel/httpStatus';
import { api } from './clients';
import { insist } from './insist';
import type { ApiResult } from './sendRequest';

/** Deletes what the REST API has at an address. What has gone already is as good as deleted. */
export async function deleteRecord(address: string): Promise<ApiResult> {
  const result = await insist(() => api.fetch(address, { method: 'delete' }));
  const [error] = result;
  return error?.status === HTTP_STATUS_CODE_NOT_FOUND ? [null, error] : result;
}
