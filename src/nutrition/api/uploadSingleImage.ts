import { LONGEST_UPLOAD } from '@/constants/time';
import { formFile } from '@/platform/formFile';
import { fitnessApi } from '@/services/api/clients';

/** Sends a photo of the device. Gives its address on the server, or nothing when that fails. */
export async function uploadSingleImage(path: string): Promise<string | undefined> {
  const payload = new FormData();
  try {
    payload.append('image', await formFile(path, path.slice(path.lastIndexOf('/') + 1), 'jpeg'));
  } catch {
    // The phone may have cleared the file away.
    return;
  }
  const [, response] = await fitnessApi.fetch<{ imageUrl?: string } | null>(
    '/upload/single-image',
    {
      method: 'post',
      payload,
      timeout: LONGEST_UPLOAD,
    },
  );
  return response?.data?.imageUrl || undefined;
}
