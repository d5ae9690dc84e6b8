import type { Data } from '../features';

/** All that a back end holds of a member's training, for tests to compare with what she did. */
export const trainingOf = (data: Data, member: number) => {
  const hers = <Entry extends { member: number }>(all: Entry[]) =>
    all.filter((entry) => entry.member === member);
  return {
    planner: hers(data.planner),
    sessions: hers(data.sessions),
    uploadedSets: hers(data.uploadedSets),
  };
};
