/*
 * Makes the submenu icon a button, with 12 more to press on each side of it.
 */
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';

export const MoreButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable aria-label="More" hitSlop={12} onPress={onPress}>
    <SvgIcons type={ICON_TYPE.Submenu} size={ICON_SIZE.S} />
  </Touchable>
);
