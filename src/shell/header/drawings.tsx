import { type StandaloneIconProps, standaloneIcon } from '@/design/icons';
import { Path, Svg } from '@/platform/drawing';

const BLUE = '#42ADD5';

export const TrashIcon = standaloneIcon(
  18,
  21,
  BLUE,
  'M6 0h6a1 1 0 0 1 1 1v2h4.4a.6.6 0 0 1 0 1.2H16.2L15.3 19a2 2 0 0 1-2 2H4.7a2 2 0 0 1-2-2L1.8 4.2H.6A.6.6 0 0 1 .6 3H5V1a1 1 0 0 1 1-1Zm.2 1.2V3h5.6V1.2ZM3 4.2l.9 14.7a.9.9 0 0 0 .9.9h8.4a.9.9 0 0 0 .9-.9L15 4.2Z' +
    'M5.5 7h1.1l.3 10H5.8Zm2.95 0h1.1v10h-1.1Zm2.95 0h1.1l-.3 10h-1.1Z',
);

export const HomeIcon = standaloneIcon(
  21,
  18,
  BLUE,
  'M10.1.2a.6.6 0 0 1 .8 0L14.4 3.3V1.6h2.8v4.2l3.6 3.2a.6.6 0 0 1-.8.9L18.4 8.5V16.4a1.6 1.6 0 0 1-1.6 1.6H4.2a1.6 1.6 0 0 1-1.6-1.6V8.5L1 9.9A.6.6 0 0 1 .2 9ZM10.5 1.5 3.8 7.4v9a.4.4 0 0 0 .4.4H8V11.6a.6.6 0 0 1 .6-.6h3.8a.6.6 0 0 1 .6.6v5.2h3.8a.4.4 0 0 0 .4-.4v-9ZM9.2 12.2v4.6h2.6v-4.6Z',
);

/** Its letter stays white on every colour. */
export const OpenEnvelopeIcon = ({
  width = 24,
  height = 24,
  fill = '#002135',
}: StandaloneIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" strokeWidth={2} strokeLinejoin="round">
    <Path d="M2 10 12 3 22 10V21H2Z" fill={fill} stroke={fill} />
    <Path d="M6 6H18V14L12 18 6 14Z" fill="white" stroke={fill} />
    <Path d="M2 10 12 17 22 10" fill="none" stroke={fill} />
  </Svg>
);
