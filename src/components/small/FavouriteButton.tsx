import { ButtonText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

type FavouriteButtonProps = {
  isFavourite?: boolean;
  /** Called with what it shall be from now on. Without it the heart is only drawn. */
  onToggle?: (isFavourite: boolean) => void;
  color?: string;
  size?: ICON_SIZE;
};

/** A heart, filled for a favourite. */
export const FavouriteButton = ({
  isFavourite = false,
  onToggle,
  color = PrimaryColour.ActiveBlue,
  size = ICON_SIZE.R,
}: FavouriteButtonProps) => (
  <Touchable
    aria-label={isFavourite ? ButtonText.REMOVE_FROM_FAVOURITES : ButtonText.ADD_TO_FAVOURITES}
    hitSlop={12}
    disabled={!onToggle}
    onPress={() => onToggle?.(!isFavourite)}
  >
    <SvgIcons
      type={isFavourite ? ICON_TYPE.HeartFilled : ICON_TYPE.Heart}
      size={size}
      fill={color}
    />
  </Touchable>
);
