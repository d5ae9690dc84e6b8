import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { IMG_WORKOUT_PLACEHOLDER } from '@/constants/appLinks';
import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { savedFileAddress } from '@/platform/savedFiles';

type SheetSubjectProps = {
  name?: string;
  /** Stands under the name. */
  detail?: string;
  image?: string | null;
  /** Shows the picture's copy on the device. */
  offline?: boolean;
  onClose: () => void;
};

const PICTURE = 62;

/** What the actions of a sheet are for, and the cross that closes it. */
export const SheetSubject = ({ name, detail, image, offline, onClose }: SheetSubjectProps) => (
  <View style={styles.subject}>
    <AdvancedImage
      url={image || IMG_WORKOUT_PLACEHOLDER}
      alternative={AlternativeImageType.WORKOUT}
      isOffline={offline && !!image}
      offline={image ? savedFileAddress(image) : undefined}
      width={PICTURE}
      height={PICTURE}
      style={styles.picture}
    />
    <View style={styles.names}>
      <H3 text={name} />
      {detail && <AppText text={detail} color={GraysColour.OriginalGray} />}
    </View>
    <Touchable aria-label={iconLabel(ICON_TYPE.CloseIcon)} hitSlop={SPACING.Xxs} onPress={onClose}>
      <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  subject: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingBottom: SPACING.S,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 10 },
  names: { flex: 1 },
});
