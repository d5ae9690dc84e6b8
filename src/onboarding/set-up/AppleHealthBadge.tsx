import type { ComponentProps } from 'react';
import { pallette } from '@/design/styles';
import { FACE } from '@/design/text/typeScale';
import { DrawnText, LinearGradient, Path, Rect, Stop, Svg } from '@/platform/drawing';

const HEART =
  'M17.169 26.466C11 21.8 7 18.2 7 13.4C7 10 9.6 7.549 12.4 7.549C14.4 7.549 16.2 8.6 17.169 10.2C18.1 8.6 19.9 7.549 21.9 7.549C24.7 7.549 27.3 10 27.3 13.4C27.3 18.2 23.3 21.8 17.169 26.466Z';

const WORKS_WITH = 'Works with';
const APPLE_HEALTH = 'Apple Health';

/** Says that the app works with Apple Health. */
export const AppleHealthBadge = ({
  width = 17,
  height = 21,
  ...props
}: ComponentProps<typeof Svg>) => (
  <Svg {...props} width={width} height={height} viewBox="0 0 122.747 34.016">
    <LinearGradient
      id="heart"
      gradientUnits="userSpaceOnUse"
      x1="17.169"
      y1="7.549"
      x2="17.169"
      y2="26.466"
    >
      <Stop offset="0" stopColor="#ff61ad" />
      <Stop offset="1" stopColor="#ff2616" />
    </LinearGradient>
    <Rect width="122.747" height="34.016" rx="7" />
    <Rect x="0.8" y="0.8" width="121.147" height="32.416" rx="6.2" fill="#FFF" />
    <Path d={HEART} fill="url(#heart)" />
    <DrawnText x="35" y="13" fontSize="8" fontFamily={FACE.Regular} fill={pallette.brandNavy}>
      {WORKS_WITH}
    </DrawnText>
    <DrawnText x="35" y="26" fontSize="13.5" fontFamily={FACE.SemiBold} fill={pallette.brandNavy}>
      {APPLE_HEALTH}
    </DrawnText>
  </Svg>
);
