export type SheetReport = 'open-started' | 'open-ended' | 'close-started' | 'close-ended';
export type SheetPlace = 'open' | 'moving' | 'closed';

/** What is to be told when a sheet has come to a place, after what was told last. */
export function sheetReports(place: SheetPlace, last: SheetReport = 'close-ended'): SheetReport[] {
  'worklet';
  const reports: SheetReport[] = [];
  // Without animations a sheet leaps from one end to the other. It has left and arrived all the same.
  if (last === 'close-ended' && place !== 'closed') reports.push('open-started');
  if (last === 'open-ended' && place !== 'open') reports.push('close-started');
  if (last !== 'open-ended' && place === 'open') reports.push('open-ended');
  if (last !== 'close-ended' && place === 'closed') reports.push('close-ended');
  return reports;
}
