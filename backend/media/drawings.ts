import { openSync, readSync } from 'node:fs';

const set = openSync(require.resolve('@iconify-json/fluent-emoji/icons.json'), 'r');
const bodyStart = '\t\t\t"body": ';

// The set is one file of over 100 MB. Parsed whole it would take seconds and half a gigabyte, so only
// the place of each drawing is kept: an entry's first line names it, the next one holds its body.
function findDrawings() {
  const places = new Map<string, { start: number; length: number }>();
  const part = Buffer.alloc(1_000_000); // holds the longest line
  let name = '';
  let done = 0;
  let size: number;
  do {
    size = readSync(set, part, 0, part.length, done);
    let line = 0;
    for (let end = part.indexOf(10); end >= 0 && end < size; end = part.indexOf(10, line)) {
      if (part.toString('latin1', line, line + bodyStart.length) === bodyStart) {
        const start = line + bodyStart.length;
        places.set(name, { start: done + start, length: part.lastIndexOf('"', end) + 1 - start });
      } else {
        name = part.toString('latin1', line + '\t\t"'.length, end - '": {'.length);
      }
      line = end + 1;
    }
    done += line;
  } while (size === part.length);
  return places;
}

let places: ReturnType<typeof findDrawings> | undefined;

/** The SVG elements of a Fluent emoji (MIT), on a square of 32; undefined if the set has none of that name. */
export function readDrawing(name: string): string | undefined {
  places ??= findDrawings();
  const place = places.get(name);
  if (!place) return undefined;
  const body = Buffer.alloc(place.length);
  readSync(set, body, 0, place.length, place.start);
  return JSON.parse(body.toString());
}
