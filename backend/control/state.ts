import { withClock } from '../clock';
import { type Data, firstData } from '../features';
import type { JournalEntry } from './journal';
import type { PreparedAnswer } from './preparedAnswers';

export type State = {
  data: Data;
  journal: JournalEntry[];
  answers: PreparedAnswer[];
  /** How far its clock is ahead of this machine's, in milliseconds. */
  ahead: number;
};

export const firstState = (ahead = 0): State => ({
  data: withClock(ahead, firstData),
  journal: [],
  answers: [],
  ahead,
});
