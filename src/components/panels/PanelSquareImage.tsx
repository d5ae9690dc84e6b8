import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { ChoiceCard } from './ChoiceCard';

type PanelSquareImageProps = {
  isSelected?: boolean;
  /** The address of the picture. */
  panelImage?: string | null;
  panelTitle: string;
  panelTextStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A square choice with a picture, of which little is left when it is selected. */
export const PanelSquareImage = ({
  isSelected,
  panelImage,
  panelTitle,
  panelTextStyle,
  textStyle,
  style,
}: PanelSquareImageProps) => (
  <ChoiceCard
    isSelected={isSelected}
    style={[Styles.panelImage, Styles.panelDefault, styles.centred, style]}
  >
    <View style={[StyleSheet.absoluteFill, isSelected && styles.pale]}>
      <AdvancedBackgroundImage
        url={panelImage}
        alternative={AlternativeImageType.FULL_BODY}
        width={150}
        height={150}
        noPlaceholderBackground={isSelected}
      />
    </View>
    {!isSelected && <View style={[StyleSheet.absoluteFill, styles.shade]} />}
    <AppText
      text={panelTitle}
      color={PrimaryColour.White}
      fontSize={FONT_SIZE.L}
      weight={WEIGHT.Bold}
      textAlign="center"
      style={[panelTextStyle, textStyle]}
    />
  </ChoiceCard>
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  // Lets the title stand out from any picture.
  shade: { backgroundColor: `${PrimaryColour.Midnight}66` },
  pale: { opacity: 0.15 },
});
