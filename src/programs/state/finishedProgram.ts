import { createReducer } from '@reduxjs/toolkit';

const PROGRAM_FINISHED = 'PROGRAM_FINISHED';
const PROGRAM_CELEBRATED = 'PROGRAM_CELEBRATED';

export const programFinished = () => ({ type: PROGRAM_FINISHED }) as const;
export const programCelebrated = () => ({ type: PROGRAM_CELEBRATED }) as const;

/** Whether the end of her program is still to be celebrated. The server tells it only once. */
export const hasFinishedProgramReducer = createReducer<boolean>(false, (builder) => {
  builder.addCase(PROGRAM_FINISHED, () => true).addCase(PROGRAM_CELEBRATED, () => false);
});
