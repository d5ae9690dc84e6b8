import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { MARK } from './mark';

const FACE = join(__dirname, '../../src/assets/fonts/Archivo-Wide.ttf');
/** Height of the capitals, in units of the font. */
const CAPITALS = 688;
/** The font's own distances leave a hole in the name here. */
const KERNING: Record<string, number> = { VA: -90 };

/** Moves a path that is measured upwards onto a drawing, which is measured downwards from its top. */
const place = (path: string, scale: number, left: number, line: number) =>
  path.replace(/([A-Z])([^A-Z]*)/g, (_, command: string, numbers: string) => {
    const values = numbers.split(/[ ,]+/).filter(Boolean).map(Number);
    const isAcross = (index: number) => command === 'H' || (command !== 'V' && index % 2 === 0);
    const placed = values.map((value, index) =>
      isAcross(index) ? left + value * scale : line - value * scale,
    );
    return command + placed.map((value) => Number(value.toFixed(1))).join(' ');
  });

/** Letters of the display face. Needs Debian's package fonttools. */
function letters(text: string, scale: number, left: number, line: number) {
  const svg = execFileSync('fonttools', ['pens.svgPathPen', FACE, text], { encoding: 'utf8' });
  const glyphs = svg.matchAll(/translate\((\d+) .*? d="(.*?)"/g);
  let kerning = 0;
  return Array.from(glyphs, ([, start, path], index) => {
    kerning += KERNING[text.slice(index - 1, index + 1)] ?? 0;
    return place(path as string, scale, left + (Number(start) + kerning) * scale, line);
  }).join('');
}

const mark = (scale: number, left: number, line: number) =>
  place(MARK.bowl + MARK.freeLeg, scale, left - 85 * scale, line);

const PLUS = 'M208 20H232V40H252V64H232V84H208V64H188V40H208Z';

/** Drawings 256 high, by their names. */
export const logos = {
  LogoIcon: mark(0.27, 4.5, 221),
  PlusLogoIcon: mark(0.22, 4, 228) + PLUS,
  TextLogoIcon: letters('RIVAZURU', 256 / 712, -85 * (256 / 712), 256 * (CAPITALS / 700)),
  FullLogoIcon: mark(256 / CAPITALS, 0, 256) + letters('IVAZURU', 0.188, 334, 256),
};
