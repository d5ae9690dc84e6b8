import { LONGEST_UPLOAD } from '@/constants/time';
import { formFile } from '@/platform/formFile';
import type { ApiClient } from './ApiClient';
import type { ApiResult } from './sendRequest';

/** A chosen photo, as `choosePhoto` gives it. */
export type Picture = {
  /** Where the file lies. */
  image: string;
  filename: string;
  type: string;
};

/** Sends texts and pictures as a form. */
export async function sendForm<Data>(
  client: ApiClient,
  address: string,
  parts: Record<string, string | Picture | undefined>,
  method: 'post' | 'patch' = 'post',
  /** In milliseconds. By default a picture has longer than texts. */
  timeout?: number,
): Promise<ApiResult<Data | null>> {
  const payload = new FormData();
  try {
    for (const [name, part] of Object.entries(parts)) {
      if (typeof part === 'string') payload.append(name, part);
      else if (part) payload.append(name, await formFile(part.image, part.filename, part.type));
    }
  } catch (error) {
    // The picture has gone from the phone.
    return [error as Error, null];
  }
  const hasPicture = Object.values(parts).some((part) => typeof part === 'object');
  return client.fetch(address, {
    method,
    payload,
    timeout: timeout ?? (hasPicture ? LONGEST_UPLOAD : undefined),
  });
}
