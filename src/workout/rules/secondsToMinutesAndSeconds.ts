/**
 * Splits seconds into whole minutes and the rest: 125 gives 2 and 5.
 */
export const secondsToMinutesAndSeconds = (total: number) => {
  const minutes = Math.floor(total / 60);
  return { minutes, seconds: total - minutes * 60 };
};
