import { StyleSheet, View } from 'react-native';
import { getSpacerStyles } from '@/components/small/getSpacerStyles';
import { ICON_SIZE, SvgIcons } from '@/design/icons';
import type { FeaturedIconData } from '../../types';

type FeaturedIconProps = {
  icon: FeaturedIconData;
  /** The diameter. */
  size?: number;
  iconSize?: ICON_SIZE;
  /** Spacing tokens: how far it stands from the corner. */
  marginSelector?: string;
};

/** A badge in the upper left corner of a picture. */
export const FeaturedIcon = ({
  icon: { bgColor, fillColor, icon },
  size = 42,
  iconSize = ICON_SIZE.S,
  marginSelector = 'mt-m ml-m',
}: FeaturedIconProps) => (
  <View
    pointerEvents="none"
    style={[
      styles.circle,
      { width: size, height: size, borderRadius: size / 2, backgroundColor: bgColor ?? undefined },
      getSpacerStyles(marginSelector),
    ]}
  >
    {icon && <SvgIcons type={icon} size={iconSize} fill={fillColor ?? undefined} />}
  </View>
);

const styles = StyleSheet.create({
  circle: { position: 'absolute', top: 0, left: 0, alignItems: 'center', justifyContent: 'center' },
});
