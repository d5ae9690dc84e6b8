import { View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { Styles } from '@/design/styles';
import { H2 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { momentText } from './itemTexts';

type ContentCardAddProgressPhotoProps = {
  contentImageURL?: string | null;
  /** In seconds since 1970. */
  date?: number | null;
};

/** A progress photo over the moment when it was taken. */
export const ContentCardAddProgressPhoto = ({
  contentImageURL,
  date,
}: ContentCardAddProgressPhotoProps) => (
  <View style={{ alignItems: 'center', gap: SPACING.Xs }}>
    <AdvancedImage
      url={contentImageURL}
      {...Styles.cardExtraLarge}
      style={[Styles.cardExtraLarge, Styles.roundedImage]}
    />
    <H2 text={momentText(date)} textAlign="center" />
  </View>
);
