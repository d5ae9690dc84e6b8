import { api } from '@/services/api/clients';
import { insist } from '@/services/api/insist';

/** She no longer sees what that member writes. Tells whether it worked. */
export const blockForumUser = (userId: number) => send('/forum/block', userId);

export const unblockForumUser = (userId: number) => send('/forum/unblock', userId);

async function send(address: string, userId: number) {
  const [, response] = await insist(() =>
    api.fetch<{ success?: boolean } | null>(address, {
      method: 'post',
      payload: { user_id: userId },
    }),
  );
  return response?.data?.success === true;
}
