import { GraysColour, PrimaryColour } from '../../src/design/theme/colours';
import type { Medal } from './badge';
import { draw, drawFigure } from './drawCover';
import { gradients } from './gradients';

export const MEDAL_SIZE = 384;
const MIDDLE = MEDAL_SIZE / 2;
const LOBES = 12;

/** A round edge like that of a rosette. */
const rosette = Array.from({ length: 180 }, (_, step) => {
  const angle = (step / 180) * 2 * Math.PI;
  const radius = 172 + 9 * Math.cos(LOBES * angle);
  const [x, y] = [Math.cos(angle), Math.sin(angle)].map((part) => MIDDLE + radius * part);
  return `${step ? 'L' : 'M'}${x?.toFixed(1)} ${y?.toFixed(1)}`;
}).join('');

/** An untouched medal has the same outline in grey, so that colour can rise in it. */
export async function drawMedal({ gradient, figure }: Medal, isEarned = true) {
  const { from, to, sun } = gradients[gradient];
  const drawing = await drawFigure(figure, [MIDDLE, MIDDLE, 192]);
  const { White } = PrimaryColour;
  const { GrayMedium, LighterGray, OriginalGray } = GraysColour;
  const [edge, end, ground] = isEarned ? [from, to, sun] : [GrayMedium, OriginalGray, LighterGray];

  return draw(
    MEDAL_SIZE,
    MEDAL_SIZE,
    `<linearGradient id="edge" x2="1" y2="1">
      <stop stop-color="${edge}"/>
      <stop offset="1" stop-color="${end}"/>
    </linearGradient>
    <filter id="grey" color-interpolation-filters="sRGB">
      <feColorMatrix type="saturate" values="0"/>
    </filter>
    <path d="${rosette}Z" fill="url(#edge)"/>
    <circle cx="${MIDDLE}" cy="${MIDDLE}" r="146" fill="none" stroke="${White}" stroke-opacity=".55" stroke-width="4"/>
    <circle cx="${MIDDLE}" cy="${MIDDLE}" r="130" fill="${ground}"/>
    <g ${isEarned ? '' : 'filter="url(#grey)" opacity=".45"'}>${drawing}</g>`,
  );
}
