import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { ButtonText, PhotoText, StatsScreenText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons, standaloneIcon } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, H4, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useSheetChoice } from './useSheetChoice';

type CameraOptionsSelectorProps = {
  isVisible: boolean;
  title?: string;
  /** The name of the pop-up in analytics. */
  theme: string;
  /** The chooser has to close. */
  onDismiss: () => void;
  /** This and the next come once the chooser has gone. */
  onTakePhoto: () => void;
  onGallery: () => void;
};

/** Asks where a photo comes from. */
export function CameraOptionsSelector({
  isVisible,
  title = PhotoText.ADD_IMAGE,
  theme,
  onDismiss,
  onTakePhoto,
  onGallery,
}: CameraOptionsSelectorProps) {
  const { choose, onModalHide } = useSheetChoice(theme, onDismiss);

  return (
    <TrackingModalWrapper
      theme={theme}
      isVisible={isVisible}
      onBackdropPress={onDismiss}
      onModalHide={onModalHide}
      backdropOpacity={0.2}
      atFoot
    >
      <View style={styles.sheet}>
        <View style={styles.header}>
          <H4 text={title} textAlign="center" />
        </View>
        <Option
          icon={<SvgIcons type={ICON_TYPE.TakePicture} />}
          text={StatsScreenText.TAKE_PHOTO}
          onPress={choose(StatsScreenText.TAKE_PHOTO, onTakePhoto)}
        />
        <Option
          icon={<PictureIcon width={24} height={24} />}
          text={StatsScreenText.CHOOSE_FROM_GALLERY}
          onPress={choose(StatsScreenText.CHOOSE_FROM_GALLERY, onGallery)}
        />
        <Touchable style={styles.cancel} onPress={choose(ButtonText.CANCEL)}>
          <AppText text={ButtonText.CANCEL} weight={WEIGHT.Bold} />
        </Touchable>
      </View>
    </TrackingModalWrapper>
  );
}

/** From Phosphor Icons, as those of the registry. */
const PictureIcon = standaloneIcon(
  256,
  256,
  PrimaryColour.Midnight,
  'M216 40H40a16 16 0 0 0-16 16v144a16 16 0 0 0 16 16h176a16 16 0 0 0 16-16V56a16 16 0 0 0-16-16m0 16v102.75l-26.07-26.06a16 16 0 0 0-22.63 0l-20 20l-44-44a16 16 0 0 0-22.62 0L40 149.37V56ZM40 172l52-52l80 80H40Zm176 28h-21.37l-36-36l20-20L216 181.38zm-72-100a12 12 0 1 1 12 12a12 12 0 0 1-12-12',
);

type OptionProps = { icon: ReactNode; text: string; onPress: () => void };

const Option = ({ icon, text, onPress }: OptionProps) => (
  <Touchable style={styles.option} onPress={onPress}>
    {icon}
    <AppText text={text} weight={WEIGHT.SemiBold} />
  </Touchable>
);

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: SPACING.S,
    paddingTop: SPACING.Xxs,
    paddingBottom: SPACING.L,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  header: { height: 40, justifyContent: 'center' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    height: 56,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    marginTop: SPACING.S,
    borderRadius: 24,
    backgroundColor: GraysColour.BleakGray,
  },
});
