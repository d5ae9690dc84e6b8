import { StyleSheet, View } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { RecipeEditorText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { Image } from '@/design/Image';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

/** The photo fills its place without being cut, so it is chosen in this shape. */
export const PHOTO_SHAPE = { width: DeviceWidth, height: 250 };

type RecipePhotoProps = { imageUrl?: string | null; onChoose: () => void };

export const RecipePhoto = ({ imageUrl, onChoose }: RecipePhotoProps) => (
  <View style={styles.place}>
    {imageUrl ? (
      <Image source={imageUrl} style={StyleSheet.absoluteFill} />
    ) : (
      <SvgIcons type={ICON_TYPE.Nutrients} width={72} height={72} fill={GraysColour.GrayMedium} />
    )}
    <ButtonIconCircle
      aria-label={RecipeEditorText.ADD_PHOTO}
      icon={ICON_TYPE.TakePicture}
      iconSize={ICON_SIZE.S}
      size={BUTTON_SIZE.Large}
      backgroundColor={PrimaryColour.Midnight}
      onPress={onChoose}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  place: {
    height: PHOTO_SHAPE.height,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GraysColour.BleakGray,
  },
  button: { position: 'absolute', right: SPACING.S, bottom: SPACING.Xs },
});
