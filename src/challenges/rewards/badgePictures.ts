import { hasFileAddresses, isFileSaved, savedFileAddress, saveFile } from '@/platform/savedFiles';
import type { Badge, BadgeCategory } from './Badge';

const FIELDS = ['badgeEmptyImageUrl', 'badgeCompletedImageUrl'] as const;

/** Puts the copies on the device in the place of the pictures. What is not there yet is there the next time. */
export async function withKeptPictures(categories: BadgeCategory[]): Promise<BadgeCategory[]> {
  if (!hasFileAddresses) return categories;
  const kept: BadgeCategory[] = [];
  for (const category of categories) {
    const badges: Badge[] = [];
    for (const badge of category.badges) badges.push({ ...badge, ...(await keptPictures(badge)) });
    kept.push({ ...category, badges });
  }
  return kept;
}

async function keptPictures(badge: Badge) {
  const pictures: Partial<Badge> = {};
  for (const field of FIELDS) {
    const address = badge[field];
    if (!address) continue;
    const file = `badges-${field}-${address.split('/').pop()}`;
    if (await isFileSaved(file)) pictures[field] = savedFileAddress(file);
    else saveFile(address, file);
  }
  return pictures;
}
