import type { StyleProp, TextStyle } from 'react-native';
import { CompetitionChallengeNames } from '@/constants/competitionChallengeNames';
import { getIconDimensionForSize, getTextStyleForSize } from '@/design/challengeNameSize';
import { pallette } from '@/design/styles';
import { AppText, WEIGHT } from '@/design/text';
import {
  ChatBubblesIcon,
  CompetitionNameArt1,
  CompetitionNameArt2,
  CompetitionNameArt3,
  CutleryOutlineIcon,
  DumbbellIcon,
} from './drawings';

const { FIRST, SECOND, FINAL } = CompetitionChallengeNames;

/** The name of a competition as word art, and any other text as it is. */
export function renderSvgForText(
  text: string,
  size?: string,
  extraStyles?: StyleProp<TextStyle>,
  fill: string = pallette.white,
) {
  const art = { ...getIconDimensionForSize(size), fill };
  // A competition without a name matches no text.
  if (text && text === FIRST) return <CompetitionNameArt1 {...art} />;
  if (text && text === SECOND) return <CompetitionNameArt2 {...art} />;
  if (text && text === FINAL) return <CompetitionNameArt3 {...art} />;
  return (
    <AppText
      text={text}
      weight={WEIGHT.Bold}
      color={pallette.white}
      style={[getTextStyleForSize(size), extraStyles]}
    />
  );
}

const look = { width: 30, height: 30, fill: pallette.white };

export function getIconForName(name: string) {
  if (name === 'dumbbell') return <DumbbellIcon {...look} />;
  if (name === 'community') return <ChatBubblesIcon {...look} />;
  if (name === 'nutrition') return <CutleryOutlineIcon {...look} />;
  return null;
}
