import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Constants } from '@/constants/appConstants';
import { AppStrings } from '@/constants/texts';
import { HTMLContent } from '@/design/legacy';
import { AppText } from '@/design/text';
import { useTheme } from '@/design/theme';
import { getCollapsibleDescriptionText, trimToLimitContent, unbroken } from '@/helpers/texts';

type CollapsibleTextProps = {
  text: string;
  /** How many characters show at first, those of the markup included. */
  limit?: number;
  /** For plain text. */
  noHtmlContent?: boolean;
  onDescriptionExpanded?: () => void;
  /** Of HTML. */
  baseFontStyle?: StyleProp<TextStyle>;
};

/** A description that shows its beginning, and the rest on demand. */
export function CollapsibleText({
  text,
  limit = Constants.descriptionLimit.LONG,
  noHtmlContent,
  onDescriptionExpanded,
  baseFontStyle,
}: CollapsibleTextProps) {
  const { ActiveBlue } = useTheme().COLOUR.Primary;
  const [isExpanded, setExpanded] = useState(false);

  const toggle = () => {
    if (!isExpanded) onDescriptionExpanded?.();
    setExpanded(!isExpanded);
  };

  if (!noHtmlContent) {
    return (
      <HTMLContent
        content={getCollapsibleDescriptionText(text, limit, isExpanded)}
        onMoreText={toggle}
        moreTextColor={ActiveBlue}
        baseFontStyle={baseFontStyle}
      />
    );
  }
  if (text.length <= limit) return <AppText text={text} />;

  const { READ_LESS, READ_MORE } = AppStrings.workouts;
  return (
    <AppText>
      {isExpanded ? `${text} ` : trimToLimitContent(text, limit)}
      <AppText
        text={unbroken(isExpanded ? READ_LESS : READ_MORE)}
        color={ActiveBlue}
        onPress={toggle}
      />
    </AppText>
  );
}
