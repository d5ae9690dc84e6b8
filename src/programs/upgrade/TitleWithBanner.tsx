import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { Constants } from '@/constants/appConstants';
import { GuideText } from '@/constants/texts';
import { AppText, FONT_SIZE, H4, WEIGHT, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { feUnitTypeFormat } from '@/helpers/units';

type TitleWithBannerProps = {
  title: string;
  subtitle?: string;
  description?: string | null;
  /** Takes the place of the banner. */
  difficulty?: string | null;
  bannerText?: string;
  /** The description is plain text. */
  noHtmlContent?: boolean;
  descriptionCharCollapseLimit?: number;
  style?: StyleProp<ViewStyle>;
};

/** The head of a program that there is something to tell about. */
export const TitleWithBanner = ({
  title,
  subtitle,
  description,
  difficulty,
  bannerText = GuideText.LIMITED_TIME_TEXT,
  noHtmlContent = true,
  descriptionCharCollapseLimit = Constants.collapsableTextLimit,
  style,
}: TitleWithBannerProps) => (
  <View style={[styles.head, style]}>
    <View style={styles.row}>
      <View style={styles.titles}>
        <ZaravovadiText text={title} accessibilityRole="header" fontSize={FONT_SIZE.H2} uppercase />
        {subtitle && <AppText text={subtitle} />}
      </View>
      {difficulty ? (
        <AppText
          text={feUnitTypeFormat(difficulty)}
          fontSize={FONT_SIZE.L}
          weight={WEIGHT.Bold}
          style={styles.difficulty}
        />
      ) : (
        <View style={styles.banner}>
          <H4 text={bannerText} />
        </View>
      )}
    </View>
    {description && (
      <CollapsibleText
        text={description}
        limit={descriptionCharCollapseLimit}
        noHtmlContent={noHtmlContent}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  head: { gap: SPACING.Xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs },
  titles: { flex: 1 },
  difficulty: { opacity: 0.5 },
  banner: {
    paddingHorizontal: SPACING.Xxs,
    paddingVertical: SPACING.Xxxxs,
    borderRadius: SPACING.Xxxs,
    backgroundColor: PrimaryColour.WarmYellow,
  },
});
