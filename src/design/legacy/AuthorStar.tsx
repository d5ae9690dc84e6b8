import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { SecondaryColour } from '@/design/theme';

export const AuthorStar = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <SvgIcons type={ICON_TYPE.Star} size={ICON_SIZE.S} fill={SecondaryColour.Orange} />
  </View>
);
