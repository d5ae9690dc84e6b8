import { ONE_MINUTE } from '@/constants/time';
import { fitnessApi } from '@/services/api/clients';
import { sendForm } from '@/services/api/sendForm';

/** Sends a photo of the device. Gives its address on the server, or nothing when that fails. */
export async function uploadSingleImage(image: string): Promise<string | undefined> {
  const filename = image.slice(image.lastIndexOf('/') + 1);
  const [, response] = await sendForm<{ imageUrl?: string }>(
    fitnessApi,
    '/upload/single-image',
    { image: { image, filename, type: 'jpeg' } },
    'post',
    // It is small, and she can't leave before it is there.
    ONE_MINUTE,
  );
  return response?.data?.imageUrl || undefined;
}
