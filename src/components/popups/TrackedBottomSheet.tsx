import BottomSheet from '@gorhom/bottom-sheet';
import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useHardwareBack } from '@/components/small/useHardwareBack';
import { type SheetPlace, type SheetReport, sheetReports } from './sheetReports';
import { useEventTrackingForModal } from './useEventTrackingForModal';

export type SheetHandle = {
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
  renderHeader?: () => ReactNode;
  renderContent: () => ReactNode;
  /** Lets the member drag the sheet by its content too, not only by its header. */
  enabledContentGestureInteraction?: boolean;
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
  renderHeader,
  renderContent,
  enabledContentGestureInteraction = false,
  callbackNode,
  highest = 0,
  lowest = 1,
  callbackThreshold = 0.01,
  onOpenStart,
  onOpenEnd,
  onCloseStart,
  onCloseEnd,
}: TrackedBottomSheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const { onModalWillShow } = useEventTrackingForModal(theme);
  const [isClosed, setClosed] = useState(initialSnap === 0);
  const ownNode = useSharedValue(lowest);
  const position = callbackNode ?? ownNode;
  // The sheet counts the snap points above the closed one from 0, and itself stands at -1 when it is closed.
  const openSnapPoints = snapPoints.slice(1);
  const index = useSharedValue(-1);
  const lastReport = useSharedValue<SheetReport>('close-ended');

  const snapTo = (snap: number) =>
    snap === 0 ? sheet.current?.close() : sheet.current?.snapToIndex(snap - 1);
  useImperativeHandle(ref, () => ({ snapTo }));
  useHardwareBack(() => snapTo(0), !isClosed);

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
    () => lowest + ((highest - lowest) * (index.get() + 1)) / openSnapPoints.length,
    (now) => {
      position.set(now);
      let place: SheetPlace = 'moving';
      if (now <= highest + callbackThreshold) place = 'open';
      else if (now > lowest - callbackThreshold) place = 'closed';

      for (const report of sheetReports(place, lastReport.get())) {
        lastReport.set(report);
        scheduleOnRN(onReport, report);
      }
    },
  );

  return (
    <HeaderContext
      value={
        <View aria-hidden={isClosed} style={isClosed && styles.unseen}>
          {renderHeader?.()}
        </View>
      }
    >
      <BottomSheet
        ref={sheet}
        index={initialSnap - 1}
        animatedIndex={index}
        snapPoints={openSnapPoints}
        enableDynamicSizing={false}
        enablePanDownToClose
        enableContentPanningGesture={enabledContentGestureInteraction}
        handleComponent={Header}
        backgroundComponent={null}
        accessible={false}
      >
        <View style={[styles.content, isClosed && styles.left]}>{renderContent()}</View>
      </BottomSheet>
    </HeaderContext>
  );
}

/** The sheet wants a component for its header, which must stay the same one while its content changes. */
const HeaderContext = createContext<ReactNode>(null);
const Header = () => use(HeaderContext);

const styles = StyleSheet.create({
  content: { flex: 1 },
  // Nothing in a closed sheet can be reached by keyboard or found by a screen reader.
  left: { display: 'none' },
  // The shadow of the header would rise over the edge of the screen.
  unseen: { opacity: 0 },
});
