/** Types of the local back end that a test reads; its own files are written for Node. */
type Backend = { url: string; close: () => Promise<void> };
export type JournalEntry = {
  api: 'rest' | 'fitness' | 'messaging' | 'identity';
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body?: unknown;
  operation?: string;
  status?: number;
};
type Match = Partial<Pick<JournalEntry, 'api' | 'method' | 'path' | 'operation'>>;
type Answer = {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
  lose?: boolean;
  times?: number;
};

/** Starts a back end for the tests of one file and leads the app's calls for port 4000 to it. */
export async function startLocalBackend() {
  // It draws covers, which no test on this side looks at, and keeps the process alive.
  jest.doMock('@resvg/resvg-js', () => ({}));
  const { startBackend } = jest.requireActual<{
    startBackend: (options: { port: number }) => Promise<Backend>;
  }>('../../backend/server');
  const backend = await startBackend({ port: 0 });

  // In place of the phone's own `fetch`, which needs a phone.
  const { runInThisContext } = jest.requireActual<{ runInThisContext: (code: string) => unknown }>(
    'node:vm',
  );
  const nodeFetch = runInThisContext('fetch') as typeof fetch;
  globalThis.fetch = ((address: string, { signal, ...options }: RequestInit = {}) =>
    new Promise((resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      nodeFetch(address.replace('http://localhost:4000', backend.url), options).then(
        resolve,
        reject,
      );
    })) as typeof fetch;

  const control = async (method: string, path: string, body?: object) => {
    const url = `${backend.url}/control/${path}`;
    const answer = await nodeFetch(url, { method, body: JSON.stringify(body) });
    const text = await answer.text();
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${text}`);
    return text ? JSON.parse(text) : undefined;
  };

  return {
    url: backend.url,
    close: backend.close,
    reset: () => control('POST', 'reset'),
    /** What was asked so far, oldest first. */
    requests: (): Promise<JournalEntry[]> => control('GET', 'requests'),
    answer: (match: Match, answer: Answer) =>
      control('POST', 'answers', { match, ...answer }) as Promise<void>,
    /** The next request whose address ends so does its work, and its answer is lost. */
    loseAnswer(path: string) {
      const { fetch } = globalThis;
      globalThis.fetch = async (address, options) => {
        const answer = await fetch(address, options);
        if (!String(address).endsWith(path)) return answer;
        globalThis.fetch = fetch;
        throw new TypeError('Network request failed');
      };
    },
    /** Refuses the identity tokens handed out so far, or the refresh tokens too. */
    expire: (what: 'identity' | 'all') => control('POST', 'expire', { what }) as Promise<void>,
  };
}
