import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryColour } from '@/design/theme';
import { useViewChange } from '@/platform/useViewChange';
import { useModalTurn, WithinModal } from './useModalTurn';

export type AppModalProps = {
  isVisible: boolean;
  /** What a screen reader calls it. */
  'aria-label'?: string;
  onModalWillShow?: () => void;
  onModalShow?: () => void;
  onModalWillHide?: () => void;
  onModalHide?: () => void;
  /** Also called for the phone's back button, unless that has `onBackButtonPress`. */
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  hasBackdrop?: boolean;
  backdropColor?: string;
  backdropOpacity?: number;
  /** Milliseconds. */
  animationInTiming?: number;
  animationOutTiming?: number;
  /** Its content is a white sheet, which stands at the foot. */
  atFoot?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A window over the whole app. Its content slides up from below, to the middle unless it is placed elsewhere. */
export function AppModal({
  isVisible,
  'aria-label': name,
  onModalWillShow,
  onModalShow,
  onModalWillHide,
  onModalHide,
  onBackdropPress,
  onBackButtonPress = onBackdropPress,
  hasBackdrop = true,
  backdropColor = PrimaryColour.Midnight,
  backdropOpacity = 0.6,
  animationInTiming = 300,
  animationOutTiming = 300,
  atFoot = false,
  style,
  children,
}: AppModalProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [openness] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(false);
  const hasTurn = useModalTurn(isVisible || isDrawn);
  if (isVisible && hasTurn && !isDrawn) setDrawn(true);
  useViewChange(isVisible && isDrawn);

  const onStart = useEffectEvent(() => (isVisible ? onModalWillShow?.() : onModalWillHide?.()));
  const onEnd = useEffectEvent(() => {
    if (isVisible) return onModalShow?.();
    setDrawn(false);
    onModalHide?.();
  });
  const animate = useEffectEvent(() =>
    Animated.timing(openness, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? animationInTiming : animationOutTiming,
      useNativeDriver: Platform.OS !== 'web',
    }),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of isVisible starts a movement.
  useEffect(() => {
    if (!isDrawn) return;
    onStart();
    const movement = animate();
    movement.start(({ finished }) => finished && onEnd());
    return () => movement.stop();
  }, [isVisible, isDrawn]);

  if (!isDrawn) return null;

  const translateY = openness.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Modal
      aria-label={name}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onBackButtonPress?.()}
    >
      {hasBackdrop && (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              backgroundColor: backdropColor,
              opacity: Animated.multiply(openness, backdropOpacity),
            },
          ]}
        />
      )}
      <Pressable
        testID="modalBackdrop"
        aria-hidden
        tabIndex={-1}
        onPress={onBackdropPress}
        style={styles.backdrop}
      />
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.window}>
        <Animated.View
          pointerEvents="box-none"
          style={[styles.content, atFoot && styles.atFoot, { transform: [{ translateY }] }, style]}
        >
          <WithinModal value={true}>{children}</WithinModal>
          {atFoot && <View style={[styles.belowSheet, { height: bottom }]} />}
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // A browser gives it the focus first, and would frame the whole screen.
  backdrop: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  window: { flex: 1 },
  content: { flex: 1, justifyContent: 'center', margin: 20 },
  atFoot: { justifyContent: 'flex-end', margin: 0 },
  // There the phone may have buttons of its own.
  belowSheet: { backgroundColor: PrimaryColour.White },
});
