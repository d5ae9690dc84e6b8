import type { BackendItem } from '../../types';
import type { DrawableItem } from '../convertSanityItemToGenericSectionItem';

export type ItemViewProps = {
  /** Null while it is on its way. */
  item: DrawableItem | null;
  isLoading?: boolean;
  /** The record behind the item, if it has one. */
  originalItem?: BackendItem | null;
};
