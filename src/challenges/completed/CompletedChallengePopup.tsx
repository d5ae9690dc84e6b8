import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { CHALLENGE_DOCUMENT_TYPE } from '@/constants/contentModel/challenges';
import { CHALLENGE_TEXT } from '@/constants/texts';
import { Gradient } from '@/design/Gradient';
import { AppText, BetterTimes, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { FULL_BADGE } from '../rules/competitionWorkouts';
import type { Challenge } from '../types';

type CompletedChallengePopupProps = { challenge: Challenge; onCloseClick: () => void };

/** What the kinds of challenge do not share. */
function looksOf({ type, ...challenge }: Challenge) {
  const isEvent = type === CHALLENGE_DOCUMENT_TYPE.EventChallenge;
  const top =
    (isEvent ? challenge.color : challenge.backgroundTopColor) ?? PrimaryColour.WarmYellow;
  return {
    isEvent,
    top,
    bottom: (isEvent ? undefined : challenge.backgroundBottomColor) ?? top,
    ink: isEvent ? PrimaryColour.ActiveBlue : PrimaryColour.White,
  };
}

/** "I did it!" with the badge of a challenge, to share. */
export function CompletedChallengePopup({ challenge, onCloseClick }: CompletedChallengePopupProps) {
  const [shareType, setShareType] = useState<ShareType | null>(null);
  const view = useRef<ViewCaptureHandle>(null);
  const { isEvent, top, bottom, ink } = looksOf(challenge);
  const { bottom: paddingBottom } = useSafeAreaInsets();

  return (
    <BottomPopupModal
      backgroundColor={top}
      closeButtonColor={ink}
      hideCloseButton={shareType !== null}
      onClosePressed={onCloseClick}
      showShadow={!isEvent}
      stickToTop
      noContentMargins
    >
      <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom }]}>
        <ViewCapture ref={view} style={styles.picture}>
          <Gradient direction="vertical" colors={[top, bottom]} style={styles.badge}>
            <BetterTimes
              text={CHALLENGE_TEXT.I_DID_IT}
              fontSize={FONT_SIZE.H1}
              color={ink}
              textAlign="center"
            />
            {isEvent && (
              <AdvancedImage
                url={challenge.badgeImageUrl}
                width={DeviceWidth / 2}
                height={DeviceWidth / 2}
                forcedLoad
                style={styles.medal}
              />
            )}
            {!isEvent && challenge.badgeAnimationUrl && (
              <VectorAnimation
                source={challenge.badgeAnimationUrl}
                part={FULL_BADGE}
                style={styles.animation}
              />
            )}
          </Gradient>
          <View style={styles.words}>
            <AppText
              text={CHALLENGE_TEXT.I_COMPLETED_THE}
              color={GraysColour.OriginalGray}
              textAlign="center"
            />
            <H3
              text={`${challenge.name} ${CHALLENGE_TEXT.CHALLENGE}`}
              weight={WEIGHT.SemiBold}
              textAlign="center"
            />
            <ShareButtons
              creatingShareImage={shareType}
              setCreatingShareImage={setShareType}
              viewShotRef={view}
              shareTitle={challenge.name}
              shareSubject={challenge.name}
            />
          </View>
        </ViewCapture>
      </ScrollView>
    </BottomPopupModal>
  );
}

const styles = StyleSheet.create({
  // Down to the foot of the screen, below the 100 points over the card and its header of 60.
  page: { height: DeviceHeight - 160, backgroundColor: PrimaryColour.White },
  content: { flexGrow: 1 },
  picture: { flexGrow: 1 },
  badge: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xs,
    paddingBottom: SPACING.M,
  },
  medal: { width: DeviceWidth / 2, height: DeviceWidth / 2, backgroundColor: 'transparent' },
  animation: { width: 304, height: 304 },
  words: { padding: SPACING.M, backgroundColor: PrimaryColour.White },
});
