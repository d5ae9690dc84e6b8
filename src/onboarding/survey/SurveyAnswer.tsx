import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { ONBOARDING_SURVEY_DISPLAY_OPTION } from '@/constants/contentModel';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { OnboardingSurveyAnswer } from '../api/survey';

type SurveyAnswerProps = {
  item: OnboardingSurveyAnswer;
  isSelected?: boolean;
  bottomBorder?: boolean;
  onClick: (answer: OnboardingSurveyAnswer) => () => void;
};

const { TitleAndIcon, TitleAndImage, TitleAndSubtitle } = ONBOARDING_SURVEY_DISPLAY_OPTION;

const isIcon = (name: string): name is ICON_TYPE => Object.values<string>(ICON_TYPE).includes(name);

export function SurveyAnswer({
  item,
  isSelected = false,
  bottomBorder = false,
  onClick,
}: SurveyAnswerProps) {
  const { displayType, title, subtitle, icon, image } = item;
  return (
    <Touchable
      testID={item.id}
      role="radio"
      aria-checked={isSelected}
      activeOpacity={1}
      onPress={onClick(item)}
      style={[styles.row, bottomBorder && styles.border]}
    >
      <View style={[styles.circle, isSelected && styles.chosen]}>
        {isSelected && <View style={styles.dot} />}
      </View>
      <View style={styles.texts}>
        <AppText text={title} fontSize={FONT_SIZE.H3} weight={WEIGHT.SemiBold} />
        {displayType === TitleAndSubtitle && subtitle && (
          <AppText text={subtitle} fontSize={FONT_SIZE.M} color={GraysColour.OriginalGray} />
        )}
      </View>
      {displayType === TitleAndIcon && icon && isIcon(icon) && (
        <SvgIcons type={icon} fill={PrimaryColour.Midnight} />
      )}
      {displayType === TitleAndImage && image && (
        <AdvancedImage url={image} width={60} height={60} style={styles.picture} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    minHeight: 84,
    paddingVertical: SPACING.Xxs,
  },
  border: { borderBottomWidth: 1, borderColor: GraysColour.LighterGray },
  circle: {
    width: 20,
    height: 20,
    padding: 2,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: GraysColour.Gray,
  },
  chosen: { borderColor: PrimaryColour.ActiveBlue },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: PrimaryColour.ActiveBlue },
  texts: { flex: 1, gap: 2 },
  picture: { width: 60, height: 60, borderRadius: 8 },
});
