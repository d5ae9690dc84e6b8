import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { PictureViewer } from '@/components/images/PictureViewer';
import { PictureShade } from '@/components/small/PictureShade';
import { CommunityText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, H3, H4, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { useModal } from './useModal';

type ProgressPhotoCardProps = {
  id: number;
  date: string;
  /** Empty when she did not write it down. */
  weight: string;
  contentImageURL: string | null;
  notes: string;
  onEdit: (id: number) => void;
};

/** A photo of her diary, and what she wrote about it. */
export const ProgressPhotoCard = memo(function ProgressPhotoCard({
  id,
  date,
  weight,
  contentImageURL,
  notes,
  onEdit,
}: ProgressPhotoCardProps) {
  const { isModalVisible, showModal, hideModal } = useModal();
  return (
    <View style={styles.card}>
      <Touchable activeOpacity={0.9} disabled={!contentImageURL} onPress={showModal}>
        <AdvancedBackgroundImage
          url={contentImageURL}
          height={Styles.cardLarge.height}
          style={[Styles.cardExtraLarge, Styles.roundedImage, styles.photo]}
        >
          <PictureShade text="bottom" />
          <View style={styles.texts}>
            <AppText text={date} color={PrimaryColour.White} weight={WEIGHT.SemiBold} />
            <H3 text={weight} color={PrimaryColour.White} />
          </View>
        </AdvancedBackgroundImage>
      </Touchable>
      <Touchable onPress={() => onEdit(id)} style={styles.notes}>
        <SvgIcons type={ICON_TYPE.Edit} size={ICON_SIZE.S} />
        <View style={Styles.flex}>
          <H4 text={notes ? CommunityText.NOTES : CommunityText.ADD_NOTES} />
          {!!notes && <AppText text={notes} />}
        </View>
      </Touchable>
      <PictureViewer
        isVisible={isModalVisible}
        url={contentImageURL}
        footer={
          <AppText
            text={weight}
            color={PrimaryColour.White}
            fontSize={FONT_SIZE.H3}
            weight={WEIGHT.Bold}
          />
        }
        onClose={hideModal}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: Styles.cardExtraLarge.width, marginBottom: SPACING.M },
  photo: { overflow: 'hidden' },
  texts: {
    position: 'absolute',
    right: SPACING.Xs,
    bottom: SPACING.Xs,
    left: SPACING.Xs,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  notes: { flexDirection: 'row', gap: SPACING.Xxs, paddingVertical: SPACING.Xxs },
});
