import type { ComponentProps } from 'react';
import { CompetitionChallengeNames } from '@/constants/competitionChallengeNames';
import { FACE } from '@/design/text/typeScale';
import { PrimaryColour } from '@/design/theme';
import { DrawnText, Path, Svg } from '@/platform/drawing';

type DrawingProps = ComponentProps<typeof Svg>;

/** The name of a competition in slanted capitals that fill the drawing. */
const NameArt = ({
  name,
  size: [width, height],
  fill,
  ...props
}: DrawingProps & { name: string; size: [width: number, height: number] }) => (
  <Svg {...props} viewBox={`0 0 ${width} ${height}`}>
    <DrawnText
      x={0.15 * height}
      y={0.86 * height}
      transform={`translate(${0.2 * height} 0) skewX(-12)`}
      fontFamily={FACE.Display}
      fontSize={height}
      textLength={width - 0.5 * height}
      lengthAdjust="spacingAndGlyphs"
      fill={fill}
    >
      {name.toUpperCase()}
    </DrawnText>
  </Svg>
);

const { FIRST, SECOND, FINAL } = CompetitionChallengeNames;
const { White } = PrimaryColour;

export const CompetitionNameArt1 = (props: DrawingProps) => (
  <NameArt {...props} name={FIRST} size={[1242.2, 149.4]} fill={White} />
);
export const CompetitionNameArt2 = ({ fill = White, ...props }: DrawingProps) => (
  <NameArt {...props} name={SECOND} size={[1030.3, 170]} fill={fill} />
);
export const CompetitionNameArt3 = (props: DrawingProps) => (
  <NameArt {...props} name={FINAL} size={[1462.4, 177]} />
);

export const ChatBubblesIcon = ({
  width = 24,
  height = 18,
  fill = '#253D5B',
  ...props
}: DrawingProps) => (
  <Svg {...props} width={width} height={height} viewBox="0 0 24 18">
    <Path
      d="M2 0h11a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H6l-4 3v-3a2 2 0 0 1-2-2V2a2 2 0 0 1 2-2ZM17 5h5a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2v3l-4-3h-7a2 2 0 0 1-2-2v-1.5h5a3 3 0 0 0 3-3Z"
      fill={fill}
    />
  </Svg>
);

export const CutleryOutlineIcon = ({ width = 57, height = 65.999, ...props }: DrawingProps) => (
  <Svg {...props} width={width} height={height} viewBox="0 0 57 65.999">
    <Path
      d="M8 3v17a9 9 0 0 0 18 0V3M17 3v60M47 63V3c-8 5-11 16-11 32h11"
      fill="none"
      stroke={White}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

export const DumbbellIcon = ({
  width = 21,
  height = 18,
  fill = '#000000',
  ...props
}: DrawingProps) => (
  <Svg {...props} width={width} height={height} viewBox="0 0 640 448">
    <Path
      d="M224 192h192v64H224ZM128 48h48a32 32 0 0 1 32 32v288a32 32 0 0 1-32 32h-48a32 32 0 0 1-32-32V80a32 32 0 0 1 32-32ZM464 48h48a32 32 0 0 1 32 32v288a32 32 0 0 1-32 32h-48a32 32 0 0 1-32-32V80a32 32 0 0 1 32-32ZM48 128h32v192H48a32 32 0 0 1-32-32V160a32 32 0 0 1 32-32ZM560 128h32a32 32 0 0 1 32 32v128a32 32 0 0 1-32 32h-32Z"
      fill={fill}
    />
  </Svg>
);
