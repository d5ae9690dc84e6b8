export {
  Circle,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
  Text as DrawnText,
} from 'react-native-svg';
