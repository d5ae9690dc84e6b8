import { type Data, firstData } from '../features';
import type { JournalEntry } from './journal';
import type { PreparedAnswer } from './preparedAnswers';

export type State = {
  data: Data;
  journal: JournalEntry[];
  answers: PreparedAnswer[];
};

export const firstState = (): State => ({ data: firstData(), journal: [], answers: [] });
