import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Styles } from '@/design/styles';
import { useTheme } from '@/design/theme';
import { useViewChange } from '@/platform/useViewChange';
import { useHardwareBack } from '../hooks/useHardwareBack';
import { PopupTitleHeader, type PopupTitleHeaderProps } from './PopupTitleHeader';
import { useCover } from './useCover';

type BottomPopupModalProps = Pick<
  PopupTitleHeaderProps,
  | 'title'
  | 'fontSize'
  | 'onClosePressed'
  | 'disableClosing'
  | 'hideCloseButton'
  | 'closeButtonColor'
  | 'closeBtnTestId'
> & {
  backgroundColor?: string;
  noContentMargins?: boolean;
  /** Hangs the card below the top of the screen, which stays in use around it. */
  stickToTop?: boolean;
  showShadow?: boolean;
  children?: ReactNode;
};

/** In a browser a tap beside a field hides the keyboard by itself. */
const canHideKeyboard = Platform.OS !== 'web';

/** A card over the lower part of its screen. It is open for as long as it is drawn. */
export function BottomPopupModal({
  backgroundColor,
  noContentMargins,
  stickToTop,
  showShadow,
  children,
  ...header
}: BottomPopupModalProps) {
  const { onClosePressed, disableClosing } = header;
  const { Primary, Grays } = useTheme().COLOUR;
  const openness = useOpening();
  const { bottom } = useSafeAreaInsets();

  useCover(!stickToTop);
  useViewChange();
  useHardwareBack(() => !disableClosing && onClosePressed?.(), onClosePressed !== undefined);

  return (
    <Animated.View style={[styles.window, { opacity: openness }]}>
      {!stickToTop && (
        <Pressable
          testID="modalBackdrop"
          aria-hidden
          tabIndex={-1}
          onPress={disableClosing ? undefined : onClosePressed}
          style={[styles.backdrop, { backgroundColor: Grays.Gray }]}
        />
      )}
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.place, stickToTop ? styles.atTop : styles.atBottom]}
      >
        <Animated.View
          testID="modalView"
          onStartShouldSetResponder={() => canHideKeyboard && !disableClosing}
          onResponderRelease={Keyboard.dismiss}
          style={[
            styles.card,
            { backgroundColor: backgroundColor ?? Primary.White },
            showShadow && Styles.shadowBlackDark,
            !stickToTop && { paddingBottom: bottom },
            {
              transform: [
                { translateY: openness.interpolate({ inputRange: [0, 1], outputRange: [200, 0] }) },
              ],
            },
          ]}
        >
          <PopupTitleHeader {...header} />
          <View style={[styles.content, !noContentMargins && styles.contentMargins]}>
            {children}
          </View>
        </Animated.View>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}

/** From 0 to 1 once, when the card is first drawn. */
function useOpening() {
  const [openness] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(openness, {
      toValue: 1,
      duration: 350,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    return () => movement.stop();
  }, [openness]);
  return openness;
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.6 },
  place: { flex: 1, pointerEvents: 'box-none' },
  atTop: { paddingTop: 100 },
  atBottom: { justifyContent: 'flex-end' },
  card: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { marginBottom: 16 },
  contentMargins: { paddingHorizontal: 24, paddingBottom: 24 },
});
