/*
 * Runs sign-in and sign-out against a replaced hosted page, `fetch` and crypto, then checks the
 * announced events and the pages visited. Page answers are queued for one visit each, so they must
 * be queued in the order in which the code opens pages. The prepared sign-in lives in the identity
 * module and outlasts a single test.
 */
import { AMPLIFY_AUTH_RESULT } from '@/constants/contentModel';
import { returnAddress, visitHostedPage } from '@/platform/hostedPage';
import { clearDevice } from '../session/belongings';
import { authWithGoogle, prepareSignIn, signOut } from '.';
import { type IdentityEvent, onIdentityEvent } from './identityEvents';

jest.mock('@/platform/hostedPage', () => ({
  returnAddress: 'http://localhost/return.html',
  visitHostedPage: jest.fn(),
}));
jest.mock('@/platform/crypto', () => {
  // Every random text is different, so state and verifier cannot be confused. The replaced hash
  // only appends '#', which lets a test recognise the verifier inside the challenge.
  let count = 0;
  return { randomText: () => `random-${++count}`, sha256: async (text: string) => `${text}#` };
});

let heard: IdentityEvent[];
let end: () => void;
beforeEach(() => {
  heard = [];
  end = onIdentityEvent((event) => heard.push(event));
  globalThis.fetch = jest.fn().mockResolvedValue({
    json: async () => ({ id_token: 'identity', refresh_token: 'refresh' }),
  });
});
// Listeners are kept in a module-wide set. Without this, one from an earlier test would also push
// into the current `heard` and double each event.
afterEach(() => end());

/** The page leads back with these parameters; `state` is that of the sign-in unless they name another. */
const leadBack = (answer: Record<string, string>, page = returnAddress) =>
  jest.mocked(visitHostedPage).mockImplementationOnce(async (address) => {
    const state = new URL(address).searchParams.get('state') ?? '';
    // `answer` is spread last, so a state named by the test replaces the real one.
    return `${page}?${new URLSearchParams({ state, ...answer })}`;
  });

test('the code of a sign-in is exchanged with its own proof', async () => {
  leadBack({ code: 'one time' });
  await authWithGoogle();
  const session = { idToken: 'identity', refreshToken: 'refresh' };
  expect(heard).toEqual([
    { event: 'codeReceived' },
    { event: AMPLIFY_AUTH_RESULT.SIGN_IN, session },
  ]);

  const asked = new URL(jest.mocked(visitHostedPage).mock.lastCall?.[0] ?? '').searchParams;
  const [, request] = jest.mocked(fetch).mock.lastCall ?? [];
  const sent = new URLSearchParams(request?.body as string);
  // The challenge went to the page and the verifier to the token request; they match only if both
  // come from one proof.
  expect(sent.get('code')).toBe('one time');
  expect(asked.get('code_challenge')).toBe(`${sent.get('code_verifier')}#`);
});

test('whom the service knows is signed out before somebody else signs in, whatever came between', async () => {
  /** Where the next sign-in leads. */
  const visited = async () => {
    leadBack({ code: 'one time' });
    await authWithGoogle();
    const [address, , before] = jest.mocked(visitHostedPage).mock.lastCall ?? [];
    // The page visited beforehand is listed first; without one, only the sign-in path remains.
    return [before, address].flatMap((page) => (page ? new URL(page).pathname : []));
  };
  const again = ['/identity/logout', '/identity/oauth2/authorize'];
  await visited();
  // Her session has expired, and another member comes by e-mail.
  await clearDevice();
  // The remembered provider has to survive `clearDevice`, or the sign-out page would be skipped
  // here.
  expect(await visited()).toEqual(again);

  // Without a connection the page leads nowhere.
  jest.mocked(visitHostedPage).mockResolvedValueOnce(null);
  // With null, `signOut` returns before it forgets the provider, so the next sign-in still begins
  // with the sign-out page.
  await signOut();
  await prepareSignIn();
  expect(await visited()).toEqual(again);

  jest.mocked(visitHostedPage).mockResolvedValueOnce(returnAddress);
  await signOut();
  // The last sign-in already prepared the next one while the provider was still stored. Preparing
  // again picks up that nobody is known any more.
  await prepareSignIn();
  expect(await visited()).toEqual(['/identity/oauth2/authorize']);
});

test('a double press does not lose the answer to the first', async () => {
  let close = () => {};
  jest.mocked(visitHostedPage).mockImplementationOnce(async (address) => {
    await new Promise<void>((resolve) => {
      close = resolve;
    });
    return `${returnAddress}?code=once&state=${new URL(address).searchParams.get('state')}`;
  });
  // A phone opens no second page while the first is there.
  jest.mocked(visitHostedPage).mockResolvedValueOnce(null);
  // The first call waits on its page while the second gets null and ends without an event. Each
  // call holds its own proof, so the late answer still matches the first.
  const first = authWithGoogle();
  await authWithGoogle();
  close();
  await first;
  expect(heard.at(-1)).toMatchObject({ event: AMPLIFY_AUTH_RESULT.SIGN_IN });
});

test.each([
  ['the state of another sign-in', { code: 'stolen', state: 'other' }, undefined],
  ['another address', { code: 'stolen' }, 'http://localhost/other.html'],
])('an answer with %s is ignored', async (_what, answer, page) => {
  // The first row has the right page but a foreign state, the second the right state but a foreign
  // page. Either mismatch makes `readReturn` give null, so no code is exchanged.
  leadBack(answer, page);
  await authWithGoogle();
  expect(heard).toEqual([]);
  expect(fetch).not.toHaveBeenCalled();
});

test('a refusal is told in the words of the service', async () => {
  leadBack({ error: 'access_denied', error_description: 'Not today.' });
  await authWithGoogle();
  // The description is preferred to the bare 'access_denied'. Without a code there is no
  // `codeReceived` event either.
  expect(heard).toEqual([{ event: AMPLIFY_AUTH_RESULT.SIGN_IN_FAILURE, message: 'Not today.' }]);
});
