import type { JournalEntry } from '../backend/control/journal';
import type { PreparedAnswer } from '../backend/control/preparedAnswers';
import type { UserProfile } from '../backend/members/accounts';

export type BackendControl = ReturnType<typeof controlBackend>;

/** Steers a local back end and reads what it was asked. */
export function controlBackend(url: string) {
  async function send(method: string, path: string, body?: unknown) {
    const answer = await fetch(`${url}/control${path}`, { method, body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${await answer.text()}`);
    return answer;
  }

  return {
    /** The first data again, as they are at a time; the clock goes on from there. */
    reset: (now?: string) => send('POST', '/reset', { now }),
    setClock: (now: string) => send('POST', '/clock', { now }),

    /** The requests so far, oldest first: all, those to a path, or those that have all of `wanted`. */
    async requests(wanted: string | Partial<JournalEntry> = {}): Promise<JournalEntry[]> {
      const journal: JournalEntry[] = await (await send('GET', '/requests')).json();
      const fields = Object.entries(typeof wanted === 'string' ? { path: wanted } : wanted);
      return journal.filter((request) =>
        fields.every(([field, value]) => request[field as keyof JournalEntry] === value),
      );
    },

    /** What the next request to a path gets; it may end in `*`. */
    answer: (path: string, { match, ...answer }: PreparedAnswer) =>
      send('POST', '/answers', { match: { ...match, path }, ...answer }),
    forgetAnswers: () => send('DELETE', '/answers'),

    /** Refuses the identity tokens handed out so far, or the refresh tokens too. */
    expire: (what: 'identity' | 'all') => send('POST', '/expire', { what }),

    changeMember: (email: string, changes: Partial<UserProfile>) =>
      send('PATCH', `/members/${encodeURIComponent(email)}`, changes),

    /** Does something on the REST API as a member, as if on another device. */
    async asMember(username: string, method: string, path: string, body?: unknown) {
      const { idToken } = await this.signIn(username);
      const headers = { Authorization: `Bearer ${idToken}`, 'Content-Type': 'application/json' };
      const request = { method, headers, body: JSON.stringify(body) };
      return (await fetch(`${url}/api${path}`, request)).json();
    },

    /** The tokens of a demo member. */
    async signIn(username: string): Promise<{ idToken: string; refreshToken: string }> {
      const answer = await fetch(`${url}/fitness/api/v1/auth`, {
        method: 'POST',
        body: JSON.stringify({ username, password: 'training1' }),
      });
      return (await answer.json()).authenticationResult;
    },
  };
}
