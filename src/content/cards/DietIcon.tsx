import { DietTypes } from '@/constants/enums';
import { CarrotIcon, FishIcon, RoastChickenIcon, SaladIcon } from './dietIcons';

const DRAWINGS = new Map<string, typeof CarrotIcon>([
  [DietTypes.VEGETARIAN, CarrotIcon],
  [DietTypes.VEGAN, SaladIcon],
  [DietTypes.PESCATARIAN, FishIcon],
  [DietTypes.STANDARD, RoastChickenIcon],
]);

/** Stands for a diet; nothing for one that has no drawing. */
export function DietIcon({ type, fill }: { type: string; fill?: string }) {
  const Drawing = DRAWINGS.get(type);
  return Drawing ? <Drawing width={12} height={12} fill={fill} /> : null;
}
