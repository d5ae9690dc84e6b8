/*
 * Draws an item's image as a background and lays the caller's children and the featured badge, if
 * the item has one, into it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { ICON_SIZE } from '@/design/icons';
import type { DrawableItem } from '../convertSanityItemToGenericSectionItem';
import { FeaturedIcon } from './FeaturedIcon';

/**
 * Whatever is not picked out by name, here width and height, goes on to the image unchanged.
 */
type ItemPictureProps = {
  item: DrawableItem;
  width?: number;
  height: number;
  /** Of the badge: its diameter, and how far it stands from the corner. */
  badge: [size: number, marginSelector: string];
  /**
   * Stands after the hidden overflow in the style list, so a caller can override it. That overflow
   * is what cuts the picture to a borderRadius given here.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Rendered before the badge, so the badge lies on top where they overlap.
   */
  children?: ReactNode;
};

/** The picture of an item with its badge. */
export const ItemPicture = ({
  item: { imageUrl, featuredIcon },
  badge: [size, marginSelector],
  style,
  children,
  ...dimension
}: ItemPictureProps) => (
  <AdvancedBackgroundImage
    {...dimension}
    url={imageUrl}
    alternative={AlternativeImageType.WORKOUT}
    contentPosition="top"
    style={[{ overflow: 'hidden' }, style]}
  >
    {children}
    {featuredIcon && (
      <FeaturedIcon
        icon={featuredIcon}
        size={size}
        iconSize={ICON_SIZE.Xs}
        marginSelector={marginSelector}
      />
    )}
  </AdvancedBackgroundImage>
);
