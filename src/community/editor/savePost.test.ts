/*
 * Runs `savePost` against a local backend and the real store, changing post 12, which already has
 * a picture. Each case makes one step fail or none, then checks the outcome, the post in the store
 * and the order of the writing requests.
 */
import { saveAuthToken } from '@/services/api/tokens';
import { store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { fetchActivePostData } from '../api/forum';
import { savePost } from './savePost';

const { dispatch, getState } = store;

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await saveAuthToken('web-member');
});
beforeEach(() => backend.reset());
afterAll(() => backend.close());

const picture = { image: 'file:///new.jpg', filename: 'new.jpg', type: 'image/jpeg' };
const shown = () => getState().community.forumPosts.find(({ id }) => id === 12);

// Each row holds the name, the status forced on a step, the expected outcome and the files that
// the stored post has in the end.
test.each([
  ['the old picture goes before the new one comes', {}, 'saved', ['new.jpg']],
  ['a picture that does not arrive', { attach: 500 }, 'saved without its picture', []],
  ['an old picture that stays', { attachments: 500 }, 'refused', ['old']],
])('%s', async (_what, refusals: Record<string, number>, outcome, files) => {
  const [, response] = await dispatch(fetchActivePostData(12));
  const edited = response?.data;
  const old = edited?.attachments[0];
  const body = { ...edited, title: 'Two chin-ups', attachments: [{ id: 1, file: 'new.jpg' }] };
  // Without a forced status this is the normal answer to the upload. In the last case it is never
  // fetched, since a refused deletion stops the upload.
  await backend.answer({ path: '/forum/12/attach/' }, { status: refusals.attach, body });
  if (refusals.attachments) {
    await backend.answer({ path: `/forum/attachments/${old?.id}/` }, { status: 500 });
  }

  const form = { title: 'Two chin-ups', content: 'With @tola.strong', picture };
  expect(await dispatch(savePost(form, 3, edited))).toBe(outcome);
  expect(shown()).toMatchObject({ title: 'Two chin-ups' });
  // The stored file's address comes from the backend, so it is replaced by `old` to be comparable
  // with the table.
  expect(shown()?.attachments.map(({ file }) => (file === old?.file ? 'old' : file))).toEqual(
    files,
  );
  // Reading requests are left out. The order of the rest shows that the old picture is deleted
  // before the new one is sent.
  const changes = (await backend.requests()).filter(({ method }) => method !== 'GET');
  expect(changes.map(({ method }) => method)).toEqual(
    refusals.attachments ? ['PATCH', 'DELETE'] : ['PATCH', 'DELETE', 'POST'],
  );
});
