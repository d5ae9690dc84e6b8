import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppModal } from '@/components/popups/AppModal';
import { DeviceWidth } from '@/constants/appConstants';
import { ButtonIconCircle } from '@/design/buttons';
import { Image } from '@/design/Image';
import { ICON_TYPE } from '@/design/icons';
import { PrimaryColour, SPACING } from '@/design/theme';
import { imageSource } from './imageSource';

const HALF_SCREEN = DeviceWidth / 2;

type PictureViewerProps = {
  isVisible: boolean;
  /** On the server or on the device. Without one there is no viewer. */
  url: string | null | undefined;
  /** The width in points for which the picture is asked for. */
  width?: number;
  /** Stands below the picture. */
  footer?: ReactNode;
  onClose: () => void;
};

/** One picture over the whole screen, on black. */
export function PictureViewer({
  isVisible,
  url,
  width = HALF_SCREEN,
  footer,
  onClose,
}: PictureViewerProps) {
  const { top, bottom } = useSafeAreaInsets();
  if (!url) return null;

  return (
    <AppModal
      aria-label="Picture"
      isVisible={isVisible}
      onBackButtonPress={onClose}
      backdropColor={PrimaryColour.Black}
      backdropOpacity={1}
      style={styles.whole}
    >
      <Image
        source={imageSource({ url, width })}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
      <ButtonIconCircle
        icon={ICON_TYPE.CloseIcon}
        backgroundColor="#00000080"
        onPress={onClose}
        style={[styles.close, { top: top + SPACING.Xxs }]}
      />
      {footer && <View style={[styles.footer, { bottom: bottom + SPACING.M }]}>{footer}</View>}
    </AppModal>
  );
}

const styles = StyleSheet.create({
  whole: { margin: 0 },
  close: { position: 'absolute', right: SPACING.S },
  footer: { position: 'absolute', left: SPACING.S, right: SPACING.S, alignItems: 'center' },
});
