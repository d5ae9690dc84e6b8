import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { counted } from '@/helpers/texts';

type CounterProps = { style?: StyleProp<ViewStyle> };

export const LikeWithCount = ({
  liked,
  totalLikes = 0,
  style,
}: CounterProps & { liked?: boolean; totalLikes?: number }) => (
  <View style={[styles.row, style]}>
    <SvgIcons
      type={liked ? ICON_TYPE.LikeFilled : ICON_TYPE.Like}
      size={ICON_SIZE.S}
      fill={liked ? PrimaryColour.ActiveBlue : GraysColour.OriginalGray}
    />
    <AppText text={totalLikes} aria-label={counted(totalLikes, 'like')} fontSize={FONT_SIZE.S} />
  </View>
);

export const CommentIconWithCount = ({
  totalComments = 0,
  style,
}: CounterProps & { totalComments?: number }) => (
  <View style={[styles.row, style]}>
    <SvgIcons type={ICON_TYPE.Comment} size={ICON_SIZE.S} fill={GraysColour.OriginalGray} />
    <AppText
      text={totalComments}
      aria-label={counted(totalComments, 'comment')}
      fontSize={FONT_SIZE.S}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
});
