/** A moment that the server gives in seconds, or as on a clock: "1:30". */
export const secondsOf = (moment: number | string) =>
  String(moment)
    .split(':')
    .reduce((seconds, part) => 60 * seconds + Number(part), 0);
