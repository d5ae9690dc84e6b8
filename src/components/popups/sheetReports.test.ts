import { type SheetPlace, type SheetReport, sheetReports } from './sheetReports';

function told(places: SheetPlace[]) {
  const reports: SheetReport[] = [];
  for (const place of places) reports.push(...sheetReports(place, reports.at(-1)));
  return reports;
}

const OPENED = ['open-started', 'open-ended'];
const CLOSED = ['close-started', 'close-ended'];

test.each<[string, SheetPlace[], string[]]>([
  ['never opened', ['closed', 'closed'], []],
  [
    'opened and closed',
    ['closed', 'moving', 'moving', 'open', 'moving', 'closed'],
    [...OPENED, ...CLOSED],
  ],
  ['dragged back before it was open', ['moving', 'closed'], ['open-started', 'close-ended']],
  [
    'dragged back before it was closed',
    ['moving', 'open', 'moving', 'open'],
    [...OPENED, 'close-started', 'open-ended'],
  ],
  [
    'opened twice',
    ['moving', 'open', 'moving', 'closed', 'moving', 'open'],
    [...OPENED, ...CLOSED, ...OPENED],
  ],
  ['without animations', ['open', 'closed'], [...OPENED, ...CLOSED]],
])('a sheet that was %s', (_what, places, reports) => {
  expect(told(places)).toEqual(reports);
});
