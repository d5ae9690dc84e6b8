import { type Figure, figures } from './figures';
import { gradients } from './gradients';
import { shapes } from './shapes';

export type Cover = {
  shape: keyof typeof shapes;
  gradient: keyof typeof gradients;
  figure: Figure;
  /** Up to two small drawings at the corners; a portrait has none. */
  beside?: readonly Figure[];
  /** Midnight rises at the foot, for a title. Leave it out where the app draws a shade itself. */
  shade?: boolean;
};

/** The path of a picture, which is drawn when it is asked for. */
export const cover = ({ shape, gradient, figure, beside = [], shade }: Cover) =>
  `/media/covers/${shape}/${gradient}/${shade ? 'shade/' : ''}${[figure, ...beside].join('_')}.png`;

const pathOfCover = /^\/media\/covers\/(\w+)\/(\w+)\/(shade\/)?([\w-]+)\.png$/;

const isKey = <Table extends object>(table: Table, key: string): key is keyof Table & string =>
  Object.hasOwn(table, key);
const isFigure = (name: string): name is Figure => figures.includes(name as Figure);

/** The cover that a path asks for; undefined unless every part of it is known. */
export function readCover(path: string): Cover | undefined {
  const [, shape = '', gradient = '', shade, names = ''] = pathOfCover.exec(path) ?? [];
  const [figure = '', ...beside] = names.split('_');
  if (!isKey(shapes, shape) || !isKey(gradients, gradient)) return undefined;
  if (!isFigure(figure) || !beside.every(isFigure)) return undefined;
  if (beside.length > shapes[shape].beside.length) return undefined;
  return { shape, gradient, figure, beside, shade: shade !== undefined };
}
