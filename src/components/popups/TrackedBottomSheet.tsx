import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';
import { useViewChange } from '@/platform/useViewChange';
import { useHardwareBack } from '../hooks/useHardwareBack';
import { BottomSheetHeader } from './BottomSheetHeader';
import { type SheetPlace, type SheetReport, sheetReports } from './sheetReports';
import { useCover } from './useCover';
import { useEventTrackingForModal } from './useEventTrackingForModal';
import { useSheetMotion } from './useSheetMotion';

export type SheetHandle = {
  /** Opens the sheet as far as it goes. */
  show: () => void;
  dismiss: () => void;
  /** Whether it has left the foot of the screen. Right after `show` it has not yet. */
  isOpen: () => boolean;
  /** Moves the sheet to one of its snap points. */
  snapTo: (index: number) => void;
};

type TrackedBottomSheetProps = {
  ref?: Ref<SheetHandle>;
  /** The name of the pop-up in analytics. */
  theme: string;
  /** Heights from the bottom of the screen, the lowest first. There the sheet is closed. */
  snapPoints: readonly number[];
  initialSnap?: number;
  /** Of what the sheet holds. It goes on below, where the phone may have buttons of its own. */
  color?: string;
  /** A strip with a grab handle, unless there is another. */
  renderHeader?: () => ReactNode;
  renderContent: () => ReactNode;
  /** Lays itself over the screen while the sheet is open, and closes it at a touch. */
  backdrop?: 'clear' | 'dark';
  /** Lets the member drag the sheet by its content too, not only by its header. */
  enabledContentGestureInteraction?: boolean;
  /** Lets a touch on the content hold a sheet that is moving. */
  enabledContentTapInteraction?: boolean;
  /** Scrolls content that is longer than the sheet. The sheet cannot be dragged by it then. */
  enabledInnerScrolling?: boolean;
  /** Follows the sheet, from `highest` when it is open to `lowest` when it is closed. */
  callbackNode?: SharedValue<number>;
  highest?: number;
  lowest?: number;
  /** How close to an end the sheet has arrived there. */
  callbackThreshold?: number;
  onOpenStart?: () => void;
  onOpenEnd?: () => void;
  onCloseStart?: () => void;
  onCloseEnd?: () => void;
};

/**
 * A sheet that the member drags up and down by its header. It lies at the foot of the view around it, which
 * should fill the screen, and takes no touches there while it is closed.
 */
export function TrackedBottomSheet({
  ref,
  theme,
  snapPoints,
  initialSnap = 0,
  color = PrimaryColour.White,
  renderHeader,
  renderContent,
  backdrop,
  enabledContentGestureInteraction = false,
  enabledContentTapInteraction = false,
  enabledInnerScrolling = false,
  callbackNode,
  highest = 0,
  lowest = 1,
  callbackThreshold = 0.01,
  onOpenStart,
  onOpenEnd,
  onCloseStart,
  onCloseEnd,
}: TrackedBottomSheetProps) {
  const { onModalWillShow } = useEventTrackingForModal(theme);
  const [isClosed, setClosed] = useState(initialSnap === 0);
  const { bottom } = useSafeAreaInsets();
  const heights = snapPoints.map((height) => (height > 0 ? height + bottom : 0));
  const sheet = useSheetMotion(heights, initialSnap);
  const ownNode = useSharedValue(lowest);
  const position = callbackNode ?? ownNode;
  const lastReport = useSharedValue<SheetReport>('close-ended');

  const { place, lastPlace, snapTo } = sheet;
  const dismiss = () => snapTo(0);
  useImperativeHandle(ref, () => ({
    show: () => snapTo(lastPlace),
    dismiss,
    isOpen: () => !isClosed,
    snapTo,
  }));
  useHardwareBack(dismiss, !isClosed);
  useViewChange(!isClosed);
  useCover(!isClosed && backdrop !== undefined);

  const onReport = (report: SheetReport) => {
    if (report === 'open-started') {
      setClosed(false);
      onModalWillShow();
      onOpenStart?.();
    } else if (report === 'open-ended') {
      onOpenEnd?.();
    } else if (report === 'close-started') {
      onCloseStart?.();
    } else {
      setClosed(true);
      onCloseEnd?.();
    }
  };

  useAnimatedReaction(
    () => lowest + ((highest - lowest) * place.get()) / lastPlace,
    (now) => {
      position.set(now);
      let end: SheetPlace = 'moving';
      if (now <= highest + callbackThreshold) end = 'open';
      else if (now > lowest - callbackThreshold) end = 'closed';

      for (const report of sheetReports(end, lastReport.get())) {
        lastReport.set(report);
        scheduleOnRN(onReport, report);
      }
    },
  );

  const Content = enabledInnerScrolling ? ScrollView : View;
  const isDraggedByContent = enabledContentGestureInteraction && !enabledInnerScrolling;
  return (
    <View aria-hidden={isClosed} style={[styles.screen, isClosed && styles.closed]}>
      {backdrop && (
        <Animated.View style={[styles.fill, sheet.dimming]}>
          <Pressable
            testID="sheetBackdrop"
            aria-hidden
            tabIndex={-1}
            onPress={dismiss}
            style={[styles.fill, backdrop === 'dark' && styles.dark]}
          />
        </Animated.View>
      )}
      <KeyboardAvoidingView behavior="padding" enabled={!isClosed} style={styles.foot}>
        <Animated.View style={[{ height: sheet.fullHeight }, sheet.rising]}>
          <GestureDetector gesture={sheet.touch(true)}>
            <View collapsable={false}>{renderHeader ? renderHeader() : <BottomSheetHeader />}</View>
          </GestureDetector>
          <GestureDetector
            gesture={sheet
              .touch(isDraggedByContent)
              .enabled(isDraggedByContent || enabledContentTapInteraction)}
          >
            <Content collapsable={false} style={styles.content}>
              {renderContent()}
            </Content>
          </GestureDetector>
          <View style={{ height: bottom, backgroundColor: color }} />
        </Animated.View>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // Nothing in a closed sheet can be reached by keyboard, found by a screen reader or seen, as its shadow would be.
  closed: { display: 'none' },
  fill: StyleSheet.absoluteFill,
  dark: { ...Styles.darkBackground, ...Styles.backdropOpacity },
  foot: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  content: { flex: 1 },
});
