import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { pallette } from '@/design/styles';

type BlueBandProps = { height?: number; style?: StyleProp<ViewStyle> };

/** The top edge of a box. */
export const BlueBand = ({
  height = Constants.userProgramBannerTopThemeHeight,
  style,
}: BlueBandProps) => <View style={[{ height, backgroundColor: pallette.brandBlue }, style]} />;
