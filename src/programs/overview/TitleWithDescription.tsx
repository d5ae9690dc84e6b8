import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { getSpacerStyles } from '@/components/small/getSpacerStyles';
import { Constants } from '@/constants/appConstants';
import { AppText, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { GraysColour } from '@/design/theme';
import { formatDifficultyString, formatTrimesterString } from '@/helpers/programLabels';

type TitleWithDescriptionProps = {
  title?: string;
  subtitle?: string;
  /** The key of the trimester, as that of the difficulty. */
  trimester?: string | null;
  difficulty?: string | null;
  description?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** The head of a program. */
export function TitleWithDescription({
  title,
  subtitle,
  trimester,
  difficulty,
  description,
  style,
}: TitleWithDescriptionProps) {
  const details = [subtitle, formatTrimesterString(trimester), formatDifficultyString(difficulty)]
    .filter(Boolean)
    .join(' | ');
  return (
    <View style={style}>
      <ZaravovadiText accessibilityRole="header" text={title} fontSize={FONT_SIZE.H2} uppercase />
      {details !== '' && (
        <AppText
          text={details}
          weight={WEIGHT.SemiBold}
          color={GraysColour.OriginalGray}
          style={getSpacerStyles('mt-xxxxs')}
        />
      )}
      {description && (
        <View style={getSpacerStyles('mt-xxs')}>
          <CollapsibleText
            text={description}
            limit={Constants.collapsableTextLimit}
            noHtmlContent
          />
        </View>
      )}
    </View>
  );
}
