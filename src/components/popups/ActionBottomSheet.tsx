import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GraysColour } from '@/design/theme';
import { BottomSheetHeader } from './BottomSheetHeader';
import { type SheetHandle, TrackedBottomSheet } from './TrackedBottomSheet';

export type ActionSheetHandle = Pick<SheetHandle, 'show' | 'dismiss' | 'isOpen'>;

type ActionBottomSheetProps = {
  ref?: Ref<ActionSheetHandle>;
  /** The name of the pop-up in analytics. */
  theme?: string;
  /** Heights from the bottom of the screen: closed and open. */
  snapPoints: readonly [number, number];
  renderContent: () => ReactNode;
  /** Of what the sheet holds. */
  color?: string;
  headerStyle?: StyleProp<ViewStyle>;
  onCloseEnd?: () => void;
  /** The screen's own header may step back while the sheet is open. */
  setTransparentHeader?: () => void;
  unsetTransparentHeader?: () => void;
};

/** A sheet of actions over a darkened screen. */
export function ActionBottomSheet({
  ref,
  theme = '',
  snapPoints,
  renderContent,
  color = GraysColour.BleakGray,
  headerStyle,
  onCloseEnd,
  setTransparentHeader,
  unsetTransparentHeader,
}: ActionBottomSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({
    show: () => {
      setTransparentHeader?.();
      sheet.current?.show();
    },
    dismiss: () => sheet.current?.dismiss(),
    isOpen: () => sheet.current?.isOpen() ?? false,
  }));

  return (
    <TrackedBottomSheet
      ref={sheet}
      theme={theme}
      snapPoints={snapPoints}
      color={color}
      backdrop="dark"
      renderHeader={() => (
        <BottomSheetHeader
          handleColor={GraysColour.GrayMedium}
          style={[styles.header, headerStyle]}
        />
      )}
      renderContent={renderContent}
      onCloseEnd={() => {
        unsetTransparentHeader?.();
        onCloseEnd?.();
      }}
    />
  );
}

const styles = StyleSheet.create({ header: { backgroundColor: GraysColour.BleakGray } });
