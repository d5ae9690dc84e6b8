import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/platform/drawing';

type AppleHealthIconProps = {
  width?: string;
  height?: string;
  fill?: string;
  style?: StyleProp<ViewStyle>;
};

/** An apple with a bite and a leaf. */
export const AppleHealthIcon = ({
  width = '24px',
  height = '24px',
  fill = '#0D2941',
  style,
}: AppleHealthIconProps) => (
  <View style={style}>
    <Svg width={width} height={height} viewBox="0 0 256 315">
      <Path
        d="M130 94C148 94 166 77 194 77C217 77 236 88 247 105C199 134 206 192 255 212C242 256 210 315 177 315C158 315 150 303 131 303C112 303 102 315 83 315C43 315 0 243 0 178C0 113 39 78 78 78C102 78 116 94 130 94ZM187 0C190 36 158 72 126 70C122 36 155 2 187 0Z"
        fill={fill}
      />
    </Svg>
  </View>
);
