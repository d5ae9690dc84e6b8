import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { NewLabel } from '@/components/small/NewLabel';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, type AppTextProps, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { RowFrame } from './RowFrame';

type ImageListItemProps = {
  title: string;
  /** The line above the title, and what follows it in grey. */
  subTitle?: string;
  subTitleSuffix?: string;
  subtitleStyle?: AppTextProps['style'];
  subtitleColour?: string;
  titleLabel?: string;
  subtitleBottom?: string;
  uri?: string | null;
  /** A portrait. */
  isRound?: boolean;
  isNew?: boolean;
  /** She has it already, and can't choose it again. */
  selected?: boolean;
  selectedSuffix?: string;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

const SIZE = 72;

/** A row with a large picture, which leads on. */
export const ImageListItem = memo(function ImageListItem({
  title,
  subTitle,
  subTitleSuffix,
  subtitleStyle,
  subtitleColour,
  titleLabel,
  subtitleBottom,
  uri,
  isRound = false,
  isNew,
  selected = false,
  selectedSuffix,
  onPress,
  testID,
  style,
}: ImageListItemProps) {
  const small = { fontSize: FONT_SIZE.S, color: GraysColour.OriginalGray };
  return (
    <RowFrame
      testID={testID}
      activeOpacity={0.7}
      disabled={selected}
      onPress={onPress}
      style={[selected && styles.selected, style]}
      left={
        <AdvancedImage
          url={uri}
          alternative={AlternativeImageType.WORKOUT}
          width={SIZE}
          height={SIZE}
          style={[styles.picture, isRound && styles.round]}
        />
      }
    >
      {(subTitle || subTitleSuffix) && (
        <AppText fontSize={FONT_SIZE.S} color={subtitleColour} style={subtitleStyle}>
          {subTitle}
          {subTitleSuffix && (
            <AppText text={subTitleSuffix} color={subtitleColour ?? GraysColour.OriginalGray} />
          )}
        </AppText>
      )}
      {titleLabel && <AppText {...small} text={titleLabel} />}
      <View style={styles.line}>
        <AppText weight={WEIGHT.SemiBold} style={styles.title}>
          {title}
          {selected && selectedSuffix && <AppText {...small} text={selectedSuffix} />}
        </AppText>
        {isNew && <NewLabel />}
        <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.S} />
      </View>
      {subtitleBottom && <AppText {...small} text={subtitleBottom} />}
    </RowFrame>
  );
});

const styles = StyleSheet.create({
  selected: { opacity: 0.5 },
  picture: { width: SIZE, height: SIZE, borderRadius: 12 },
  round: { borderRadius: SIZE / 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
  title: { flex: 1 },
});
