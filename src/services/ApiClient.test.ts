import { ApiClient } from './ApiClient';

const api = new ApiClient('http://localhost:4000/api');
const answerWith = (status: number, body: string) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    ok: status < 400,
    status,
    text: async () => body,
  } as Response);

afterEach(() => jest.restoreAllMocks());

test.each([
  ['JSON', 200, '{"id":7}', [null, { status: 200, data: { id: 7 } }]],
  ['no body', 204, '', [null, { status: 204, data: null }]],
  ['a refusal without a body', 500, '', [{ status: 500, data: null }, null]],
  ['a page of a server in trouble', 502, '<h1>Oh</h1>', [{ status: 502, data: null }, null]],
])('an answer with %s', async (_what, status, body, result) => {
  answerWith(status, body);
  expect(await api.fetch('/content/')).toEqual(result);
});

test('no answer at all is an error without a status', async () => {
  const offline = new TypeError('Network request failed');
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(offline);
  expect(await api.fetch('/content/')).toEqual([offline, null]);
});
