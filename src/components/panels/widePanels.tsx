import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { Gradient } from '@/design/Gradient';
import { pallette, Styles } from '@/design/styles';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { ChoiceCard } from './ChoiceCard';

type PanelProps = {
  panelTitle: string;
  style?: StyleProp<ViewStyle>;
  /** Before the title. */
  children?: ReactNode;
};

type PanelSelectWideProps = PanelProps & {
  isSelected?: boolean;
  /** Writes the title in bold also while it is not selected. */
  expertGuide?: boolean;
  /** Places the title and what stands before it. */
  panelAlign?: StyleProp<ViewStyle>;
};

export const PanelSelectWide = ({
  isSelected,
  expertGuide,
  panelAlign,
  style,
  ...content
}: PanelSelectWideProps) => (
  <ChoiceCard isSelected={isSelected} style={[Styles.cardDiet, style]}>
    <Content
      {...content}
      color={isSelected ? PrimaryColour.White : GraysColour.OriginalGray}
      isBold={isSelected || expertGuide}
      style={panelAlign}
    />
  </ChoiceCard>
);

/** A card in a blue frame. */
export const PanelBoarderedWide = ({ style, ...content }: PanelProps) => (
  <ChoiceCard style={[Styles.panelBlue, styles.below, style]}>
    <Content {...content} color={pallette.brandBlue} isBold />
  </ChoiceCard>
);

type PanelSelectEditProps = { isSelected?: boolean; children?: ReactNode };

export const PanelSelectEdit = ({ isSelected, children }: PanelSelectEditProps) => (
  <ChoiceCard
    isSelected
    style={[Styles.cardDiet, Styles.cardDietSelected, !isSelected && Styles.noShadow]}
  >
    {children}
  </ChoiceCard>
);

/** Lets the title stand out from any picture. */
const shade = [`${PrimaryColour.Midnight}CC`, `${PrimaryColour.Midnight}00`] as const;

type PanelSelectWideImageProps = Omit<PanelProps, 'style'> & {
  isSelected?: boolean;
  /** The address of the picture that fills the card until it is selected. */
  image?: string | null;
};

export const PanelSelectWideImage = ({
  isSelected,
  image,
  ...content
}: PanelSelectWideImageProps) =>
  isSelected ? (
    <PanelSelectWide {...content} isSelected />
  ) : (
    <ChoiceCard isSelected style={[Styles.cardDiet, Styles.noShadow, styles.filled]}>
      <AdvancedBackgroundImage
        url={image}
        alternative={AlternativeImageType.FINISHER}
        width="100%"
        height={70}
        contentPosition="center"
        style={Styles.rounded}
      >
        <Gradient direction="horizontal" colors={shade} style={styles.shade} />
        <AppText
          text={content.panelTitle}
          color={PrimaryColour.White}
          weight={WEIGHT.Bold}
          style={styles.onImage}
        />
      </AdvancedBackgroundImage>
    </ChoiceCard>
  );

type ContentProps = PanelProps & { color: string; isBold?: boolean };

const Content = ({ panelTitle, color, isBold, style, children }: ContentProps) => (
  <View style={[styles.content, style]}>
    {children && <View>{children}</View>}
    <AppText
      text={panelTitle}
      color={color}
      weight={isBold ? WEIGHT.Bold : undefined}
      textAlign="center"
    />
  </View>
);

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxs,
  },
  below: { marginTop: 20 },
  filled: { padding: 0 },
  shade: { ...StyleSheet.absoluteFill, ...Styles.rounded },
  onImage: { marginTop: 15, marginLeft: 20 },
});
