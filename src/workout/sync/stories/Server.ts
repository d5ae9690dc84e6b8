type App = { request: (address: string, options: RequestInit) => Promise<Response> };

/** What the server holds of a member's training. */
export type Training = {
  planner: { id: number; workoutId: number; completed: boolean; date: string }[];
  sessions: {
    sessionId: string;
    workoutId: string;
    workoutName: string;
    isOpen: boolean;
    sessionData: string | null;
    exercises: {
      exerciseId: string;
      index: number;
      notes: string | null;
      sets: { weight: number; reps: number; unit: string }[];
    }[];
  }[];
  uploadedSets: {
    exercise: number;
    workout: number;
    exercise_group: string;
    sets: { order?: number }[];
  }[];
};

const { createApp } = jest.requireActual<{ createApp: () => App }>('../../../../backend/app');
const { setImmediate } = jest.requireActual<{ setImmediate: (work: () => void) => void }>(
  'node:timers',
);

/** What can happen to a request. One that fails late has done its work on the server; a page comes from a proxy. */
export const TROUBLES = [
  'slow',
  'request lost',
  'answer lost',
  'unavailable',
  'failed late',
  'page',
] as const;
type Fate = 'answered' | 'refused' | (typeof TROUBLES)[number];
type Request = { method: string | undefined; path: string; body: string };

/** The local back end, and the network between it and the phone, which can do all that networks do. */
export class Server {
  isReachable = true;
  /** All requests that left the phone, oldest first. */
  readonly requests: Request[] = [];
  fateOf: (request: Request) => Fate = () => 'answered';
  isInTrouble = false;

  private readonly app = createApp();
  private busy = 0;
  private held: (() => void)[] = [];
  private breakOff: ((reason: Error) => void)[] = [];

  constructor() {
    globalThis.fetch = this.fetch as typeof fetch;
  }

  async training(email: string): Promise<Training> {
    return (await this.app.request(`/control/members/${email}/training`, {})).json();
  }

  async changeProfile(email: string, profile: object) {
    await this.send('PATCH', `/control/members/${email}`, profile);
  }

  /** Puts workouts into a member's planner. */
  async plan(token: string, workouts: number[]) {
    const wishes = workouts.map((workout) => ({ date: '2025-03-01', workout }));
    const answer = await this.send('POST', '/api/users/workouts/', wishes, `Token ${token}`);
    const entries: { id: number }[] = await answer.json();
    return entries.map(({ id }, place) => ({ id, workoutId: workouts[place] ?? 0 }));
  }

  /** What the next request for this path of the REST API is told, with its entry. */
  async tellNext(path: string, body: object | null) {
    await this.send('POST', '/control/answers', { match: { path }, body });
  }

  private send = (method: string, path: string, body: object, Authorization = '') =>
    this.app.request(path, {
      method,
      headers: { 'Content-Type': 'application/json', Authorization },
      body: JSON.stringify(body),
    });

  /** Waits until nothing moves any more but answers that are held back. */
  async settle() {
    for (let calm = 0; calm < 4; calm++) {
      const before = this.requests.length;
      await new Promise<void>((resolve) => setImmediate(resolve));
      if (this.busy > 0 || this.requests.length !== before) calm = 0;
    }
  }

  /** Lets the slow answers arrive. */
  deliver() {
    for (const arrive of this.held.splice(0)) arrive();
  }

  /** Ends all connections, as the end of the app does. */
  hangUp() {
    this.held = [];
    for (const fail of this.breakOff.splice(0)) fail(new Error('The app has ended'));
  }

  private fetch = (address: string, options: RequestInit) =>
    new Promise<Response>((resolve, reject) => {
      this.breakOff.push(reject);
      options.signal?.addEventListener('abort', () => reject(new Error('No answer came in time')));
      this.answer(address, options).then(resolve, reject);
    });

  private async answer(address: string, options: RequestInit) {
    if (!this.isReachable) throw new TypeError('Network request failed');
    const path = address.replace('http://localhost:4000', '');
    const request = { method: options.method, path, body: String(options.body ?? '') };
    this.requests.push(request);
    const fate = this.fateOf(request);
    if (fate === 'request lost') throw new TypeError('Network request failed');
    if (fate === 'unavailable') return new Response('Busy', { status: 503 });
    if (fate === 'refused') return new Response('{}', { status: 400 });
    if (fate === 'page') {
      return new Response('<html></html>', { headers: { 'Content-Type': 'text/html' } });
    }

    this.busy += 1;
    const answer = await this.app.request(path, withPlainToken(options));
    this.busy -= 1;
    if (fate === 'slow') await new Promise<void>((resolve) => this.held.push(resolve));
    if (fate === 'answer lost') throw new TypeError('Network request failed');
    return fate === 'failed late' ? new Response('Bad gateway', { status: 502 }) : answer;
  }
}

/** Tokens that need no signature, whose check takes a time that no seed decides. */
const withPlainToken = ({ headers, ...options }: RequestInit): RequestInit => {
  const { Authorization = '', ...others } = headers as Record<string, string>;
  return {
    ...options,
    signal: undefined,
    headers: { ...others, Authorization: Authorization.replace('Bearer', 'Token') },
  };
};
