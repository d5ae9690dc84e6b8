import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { SPACING, useTheme } from '@/design/theme';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { ShareType } from './ShareType';
import { type SharePlatform, shareTo, showShareError } from './shareTo';
import { useAvailableSharePlatforms } from './useAvailableSharePlatforms';

export type ShareButtonsProps = {
  /** Where the picture that is being made will go. The screen keeps it, to change its own looks meanwhile. */
  creatingShareImage?: ShareType | null;
  setCreatingShareImage: (type: ShareType | null) => void;
  viewShotRef: RefObject<ViewCaptureHandle | null>;
  shareTitle?: string;
  shareSubject?: string;
  logoColor?: string;
  /** Of the round buttons, where Midnight would not show. */
  buttonColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  enableFacebookShare?: boolean;
  hideLogoWhileCreatingImage?: boolean;
  onShareComplete?: (result: { platform: SharePlatform }) => void;
};

/** Shares a picture of a view. While it is being made the logo stands in the place of the buttons. */
export function ShareButtons({
  creatingShareImage,
  setCreatingShareImage,
  viewShotRef,
  shareTitle,
  shareSubject,
  logoColor,
  buttonColor,
  containerStyle,
  enableFacebookShare,
  hideLogoWhileCreatingImage,
  onShareComplete,
}: ShareButtonsProps) {
  const { Midnight, ActiveBlue } = useTheme().COLOUR.Primary;
  const { canShareToFacebook, canShareToInstagram } = useAvailableSharePlatforms();
  const isSharing = useRef(false);

  const share = useEffectEvent(async (type: ShareType) => {
    const address = await captureShown(viewShotRef);
    if (!address) return;
    // The buttons are back behind the share sheet.
    if (type === ShareType.OTHER) setCreatingShareImage(null);

    const platform = await shareTo(type, { address, title: shareTitle, subject: shareSubject });
    if (platform === null) return;
    if (platform) {
      const { Mparticle } = TrackingServices;
      Mparticle.logUserSocialEvent(Mparticle.EVENT.ContentShared, {
        content_name: shareTitle,
        event_type: platform,
      });
    }
    onShareComplete?.({ platform });
  });
  const start = useEffectEvent(async (type: ShareType) => {
    if (isSharing.current) return;
    isSharing.current = true;
    await share(type);
    isSharing.current = false;
    setCreatingShareImage(null);
  });

  useEffect(() => {
    if (creatingShareImage) start(creatingShareImage);
  }, [creatingShareImage]);

  if (creatingShareImage) {
    return (
      <View style={[styles.row, containerStyle]}>
        {!hideLogoWhileCreatingImage && (
          <SvgIcons
            type={ICON_TYPE.FullLogo}
            width={130}
            height={36}
            fill={logoColor ?? ActiveBlue}
          />
        )}
      </View>
    );
  }

  const button = {
    size: BUTTON_SIZE.Large,
    iconSize: ICON_SIZE.S,
    backgroundColor: buttonColor ?? Midnight,
  };
  return (
    <View style={[styles.row, containerStyle]}>
      {enableFacebookShare && canShareToFacebook && (
        <ButtonIconCircle
          {...button}
          icon={ICON_TYPE.Facebook}
          onPress={() => setCreatingShareImage(ShareType.FACEBOOK)}
          style={styles.app}
        />
      )}
      {canShareToInstagram && (
        <ButtonIconCircle
          {...button}
          icon={ICON_TYPE.Instagram}
          onPress={() => setCreatingShareImage(ShareType.INSTAGRAM)}
          style={styles.app}
        />
      )}
      <ButtonIconCircle
        {...button}
        icon={ICON_TYPE.Share}
        onPress={() => setCreatingShareImage(ShareType.OTHER)}
        style={styles.other}
      />
    </View>
  );
}

/** Undefined, and the member has been told, when there is no picture. */
async function captureShown(view: RefObject<ViewCaptureHandle | null>) {
  // What has just been drawn reaches the screen with the next frame.
  await new Promise(requestAnimationFrame);
  try {
    if (!view.current) throw new Error('Nothing to capture');
    return await view.current.capture();
  } catch {
    showShareError();
    return undefined;
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: SPACING.M },
  app: { marginRight: SPACING.Xxxs },
  other: { marginLeft: SPACING.Xxxs },
});
