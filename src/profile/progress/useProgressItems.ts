import { useAppSelector } from '@/store/hooks';
import type { ProgressItem } from '../state/progress';

const NONE: ProgressItem[] = [];

/** Her progress photos, the newest first. */
export const useProgressItems = () =>
  useAppSelector(({ progress }) => progress.progressItems ?? NONE);
