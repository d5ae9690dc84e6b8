import { useAppSelector } from '@/store/hooks';
import type { Guide } from '../types';

/**
 * A program as the program list has it, or else as it was handed over. Links and editors hand over an id alone: then it is
 * undefined until the list is there.
 */
export function useGuide(given?: Partial<Guide> | null): Guide | undefined {
  const listed = useAppSelector(({ guides }) => guides.guides.find(({ id }) => id === given?.id));
  // A program whose trainer has left says so.
  return listed ?? (given?.trainer === undefined ? undefined : (given as Guide));
}
