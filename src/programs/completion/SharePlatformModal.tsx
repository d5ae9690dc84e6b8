import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal } from '@/components/popups/AppModal';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';
import { ShareButtons, type ShareButtonsProps } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { DeviceHeight } from '@/constants/appConstants';
import { AppText, H2 } from '@/design/text';
import { useTheme } from '@/design/theme';

type SharePlatformModalProps = Pick<
  ShareButtonsProps,
  'onShareComplete' | 'shareTitle' | 'viewShotRef'
> & {
  show: boolean;
  hide: () => void;
  shareSubtitle?: string;
};

/** Asks where to share a picture of a view. */
export function SharePlatformModal({
  show,
  hide,
  onShareComplete,
  shareTitle = '',
  shareSubtitle,
  viewShotRef,
}: SharePlatformModalProps) {
  const { Primary, Grays } = useTheme().COLOUR;
  const [creatingShareImage, setCreatingShareImage] = useState<ShareType | null>(null);
  const { onModalWillShow, onPopupOptionSelected } = useEventTrackingForModal(
    `Select Share Platform ${shareTitle}`.trim(),
  );

  return (
    <AppModal
      aria-label={shareTitle}
      isVisible={show}
      onModalWillShow={onModalWillShow}
      onBackdropPress={hide}
      backdropOpacity={0.2}
      atFoot
    >
      <View style={[styles.sheet, { backgroundColor: Primary.White }]}>
        <H2 text={shareTitle} textAlign="center" />
        {shareSubtitle && (
          <AppText text={shareSubtitle} color={Grays.OriginalGray} textAlign="center" />
        )}
        <ShareButtons
          enableFacebookShare
          viewShotRef={viewShotRef}
          shareTitle={shareTitle}
          creatingShareImage={creatingShareImage}
          setCreatingShareImage={(type) => {
            if (type) onPopupOptionSelected(type);
            setCreatingShareImage(type);
          }}
          onShareComplete={(result) => {
            hide();
            onShareComplete?.(result);
          }}
        />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: 0.28 * DeviceHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
});
