import { LONGEST_UPLOAD } from '@/constants/time';
import { formFile } from '@/platform/formFile';
import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';

/** A chosen photo, as `choosePhoto` gives it. */
export type Picture = {
  /** Where the file lies. */
  image: string;
  filename: string;
  type: string;
};

/** Sends texts and pictures as a form. */
export async function sendForm<Data>(
  address: string,
  parts: Record<string, string | Picture | undefined>,
): Promise<ApiResult<Data | null>> {
  const form = new FormData();
  try {
    for (const [name, part] of Object.entries(parts)) {
      if (typeof part === 'string') form.append(name, part);
      else if (part) form.append(name, await formFile(part.image, part.filename, part.type));
    }
  } catch (error) {
    // The picture has gone from the phone.
    return [error as Error, null];
  }
  return api.fetch(address, { method: 'post', payload: form, timeout: LONGEST_UPLOAD });
}
