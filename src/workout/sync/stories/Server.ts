type App = { request: (address: string, options: RequestInit) => Promise<Response> };

/** What the server holds of a member's training. */
export type Training = {
  planner: { id: number; workoutId: number; completed: boolean; date: string }[];
  completions: { workoutId: number; date: string }[];
  sessions: {
    sessionId: string;
    workoutId: string;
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

const { createApp } = jest.requireActual<{ createApp: () => App }>(
  '../../../../tools/stories/strictBackend',
);
const { setImmediate } = jest.requireActual<{ setImmediate: (work: () => void) => void }>(
  'node:timers',
);

/** What can happen to a request. One that fails late has done its work on the server. */
export const TROUBLES = ['slow', 'request lost', 'answer lost', 'refused', 'failed late'] as const;
type Fate = 'answered' | (typeof TROUBLES)[number];
type Request = { method: string | undefined; path: string; body: string };

/** The local back end, and the network between it and the phone, which can do all that networks do. */
export class Server {
  isReachable = true;
  /** All requests that left the phone, oldest first. */
  readonly requests: Request[] = [];
  fateOf: (request: Request) => Fate = () => 'answered';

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

  /** Puts workouts into a member's planner. */
  async plan(token: string, workouts: number[]) {
    const answer = await this.app.request('/api/users/workouts/', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Token ${token}` },
      body: JSON.stringify(workouts.map((workout) => ({ date: '2025-03-01', workout }))),
    });
    const entries: { id: number }[] = await answer.json();
    return entries.map(({ id }, place) => ({ id, workoutId: workouts[place] ?? 0 }));
  }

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
      this.answer(address, options).then(resolve, reject);
    });

  private async answer(address: string, options: RequestInit) {
    if (!this.isReachable) throw new TypeError('Network request failed');
    const path = address.replace('http://localhost:4000', '');
    const request = { method: options.method, path, body: String(options.body ?? '') };
    this.requests.push(request);
    const fate = this.fateOf(request);
    if (fate === 'request lost') throw new TypeError('Network request failed');
    if (fate === 'refused') return new Response('Busy', { status: 503 });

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
    headers: { ...others, Authorization: Authorization.replace('Bearer', 'Token') },
  };
};
