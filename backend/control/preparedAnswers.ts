import type { JournalEntry } from './journal';

type Match = Partial<Pick<JournalEntry, 'api' | 'method' | 'path' | 'operation'>>;

/** What the next requests that match get in place of their usual answer. */
export type PreparedAnswer = {
  match?: Match;
  /** Without status and body the usual answer comes. */
  status?: number;
  /** A text is sent as it is, anything else as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  delayMs?: number;
  /** Cuts the connection. */
  drop?: boolean;
  /** Cuts it only when all is done that was asked for. */
  lose?: boolean;
  /** How many requests get it; 1 when not given. */
  times?: number;
};

/** The answer prepared for such a request, which is then used up by one; empty when there is none. */
export function takeAnswer(answers: PreparedAnswer[], request: JournalEntry): PreparedAnswer {
  const answer = answers.find(({ match = {} }) => matches(match, request));
  if (!answer) return {};

  const { times = 1 } = answer;
  answer.times = times - 1;
  if (answer.times < 1) answers.splice(answers.indexOf(answer), 1);
  return answer;
}

function matches({ path = '*', ...others }: Match, request: JournalEntry) {
  const pathMatches = path.endsWith('*')
    ? request.path.startsWith(path.slice(0, -1))
    : request.path === path;
  const fields = Object.entries(others) as [keyof typeof others, string][];
  return pathMatches && fields.every(([field, value]) => request[field] === value);
}
