/*
 * Small builders for the parts of a page, so that its type strings and defaults are written in one
 * place. `section` makes the common frame and `items` uses it for lists, while the others make
 * what goes inside: actions, tiles, pictures and badges.
 */
import { PrimaryColour } from '../../src/design/theme/colours';
import { cover } from '../media/cover';
import { trainers as looks, trainerCover } from '../media/trainers';
import { type TrainerKey, trainerIds } from '../trainers/trainerIds';
import type { Action } from './items';

const { FireOrange, White } = PrimaryColour;

export const toPage = (contentScreenId: string): Action => ({
  type: 'workout-tab-v2-content-screen',
  contentScreenId,
});

export const viewAll = (
  clickAction: Action,
  more: { label?: string; labelColor?: string } = {},
) => ({
  isEnabled: true,
  label: 'View all',
  clickAction,
  ...more,
});

/**
 * A type of `trainers` becomes `workout-tab-v2-trainers-section`. The fields are spread last, so
 * one named `isEnabled` would replace the default.
 */
export const section = (id: string, type: string, fields: object) => ({
  id,
  type: `workout-tab-v2-${type}-section`,
  isEnabled: true,
  ...fields,
});

type Appearance =
  | 'regular-carousel'
  | 'featured-carousel'
  | 'regular-list'
  | 'boxed-list'
  | 'item-grid'
  | 'scroll-item-grid'
  | 'simple-cards';

type Items = {
  title?: string;
  subtitle?: string;
  viewAll?: object;
  items: object[];
};
export const items = (id: string, appearance: Appearance, fields: Items) =>
  section(id, 'content-list', { appearance, ...fields });

/**
 * One key finds the name, the speciality and the numeric id, so a trainer needs an entry in both
 * tables.
 */
export const trainerTile = (key: TrainerKey, subtitle: string) => ({
  id: key,
  isEnabled: true,
  title: looks[key].name,
  subtitle,
  imageUrl: trainerCover(key, looks[key].speciality, { shape: 'tall' }),
  clickAction: { type: 'actions-open-trainer-screen', trainerId: trainerIds[key] },
});

/**
 * The figure type is taken from `cover`, so the two cannot drift apart.
 */
export const picture = (
  figure: Parameters<typeof cover>[0]['figure'],
  gradient: 'blush' | 'ice' | 'sand',
  shape: 'square' | 'label' = 'square',
) => cover({ shape, gradient, figure });

export const badge = (icon: string) => ({ bgColor: FireOrange, fillColor: White, icon });
