import { StyleSheet, View } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, type WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { type ForumAuthor, formatForumUsername, isAuthorCxTeamMember } from '../rules/forumTexts';

/** From here on an author has a star. */
const STAR_WORKOUTS = 50;

export type PosterDetailsProps = {
  author?: (ForumAuthor & { completed_guide_workouts_count?: number | null }) | null;
  fontSize?: FONT_SIZE;
  weight?: WEIGHT;
};

/** Who wrote a post. */
export function PosterDetails({ author, fontSize = FONT_SIZE.Xs, weight }: PosterDetailsProps) {
  const look = { fontSize, weight, style: styles.text };
  return (
    <View style={styles.row}>
      <AppText text={formatForumUsername(author?.username)} {...look} />
      {isAuthorCxTeamMember(author) && (
        <SvgIcons type={ICON_TYPE.IconLogo} size={ICON_SIZE.Xs} fill={PrimaryColour.ActiveBlue} />
      )}
      {!!author?.forum_tagline && <AppText text={`| ${author.forum_tagline}`} {...look} />}
      {(author?.completed_guide_workouts_count ?? 0) >= STAR_WORKOUTS && (
        <SvgIcons type={ICON_TYPE.StarFilled} size={ICON_SIZE.Xs} fill={SecondaryColour.Orange} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.Xxxxs },
  // Names without a blank break at the edge.
  text: { maxWidth: '100%' },
});
