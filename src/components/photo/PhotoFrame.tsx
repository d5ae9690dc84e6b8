/*
 * Lays a photo under a dark shade with an opening in the shape of the crop, and answers through
 * `onDone` with the part seen in that opening, or with null. The picture writes its position into
 * `place`, and the confirm button reads it from there. Both work with the same `rule`, so what the
 * member sees in the frame is what is kept.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppModal } from '@/components/popups/AppModal';
import { ButtonText, PhotoText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { Size } from '@/platform/photos';
import type { ActiveFrame } from './activeFrame';
import { PanZoomPicture } from './PanZoomPicture';
import { areaInWindow, coveringSize, IN_THE_MIDDLE, type PanZoomRule } from './panZoom';

/**
 * `PhotoFrameHost` uses the `id` as a key, so each new photo starts with a fresh `place` in the
 * middle.
 */
type PhotoFrameProps = Omit<ActiveFrame, 'id'> & { isVisible: boolean };

/** How much of the screen's height the frame may take. */
const HIGHEST = 0.6;
/** Further out than any screen reaches. */
const SHADE = 1000;

/** Lets the member move and scale a photo behind a frame, which says what is kept of it. */
export function PhotoFrame({ picture, crop, onDone, isVisible }: PhotoFrameProps) {
  const screen = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const place = useSharedValue(IN_THE_MIDDLE);

  // This is the frame, not the screen. The picture gets the screen as its touch area, so fingers
  // can also move it from outside the frame.
  const window = frameSize(crop, screen);
  // Scale 1 is already the smallest size that fills the frame, so nothing below it is allowed. A
  // photo of 4000 by 3000 behind a frame of 300 by 300 is laid out at 400 by 300.
  const rule: PanZoomRule = {
    window,
    picture: coveringSize(picture, window),
    minScale: 1,
    maxScale: 5,
    isCovering: true,
  };
  // Null also takes the frame away, since `onDone` clears `activeFrame` before it answers.
  const cancel = () => onDone(null);

  // The border of the hole lies inside its size, so what stays open is exactly the frame: 300 wide
  // gives a view of 2300, less 1000 on either side. A radius is measured at the outer edge, hence
  // 1000 + 150 for a round opening of radius 150. The place is read at the press of the confirm
  // button, as moving the picture redraws nothing here.
  return (
    <AppModal
      aria-label={PhotoText.MOVE_AND_SCALE}
      isVisible={isVisible}
      onBackButtonPress={cancel}
      backdropColor={PrimaryColour.Black}
      backdropOpacity={1}
      style={styles.whole}
    >
      <GestureHandlerRootView style={styles.picture}>
        <PanZoomPicture address={picture.address} rule={rule} touchArea={screen} place={place} />
      </GestureHandlerRootView>
      <View style={styles.shade}>
        <View
          style={[
            styles.hole,
            { width: window.width + 2 * SHADE, height: window.height + 2 * SHADE },
            crop.round && { borderRadius: SHADE + window.width / 2 },
          ]}
        />
        <View style={[styles.edge, window, crop.round && { borderRadius: window.width / 2 }]} />
      </View>
      <ZaravovadiText
        text={PhotoText.MOVE_AND_SCALE}
        uppercase
        color={PrimaryColour.White}
        textAlign="center"
        accessibilityRole="header"
        style={[styles.title, { top: top + SPACING.L }]}
      />
      <View style={[styles.buttons, { bottom: bottom + SPACING.L }]}>
        <View style={styles.button}>
          <ButtonHollow
            label={ButtonText.CANCEL}
            size={BUTTON_SIZE.Large}
            outlineColor={PrimaryColour.Midnight}
            onPress={cancel}
          />
        </View>
        <View style={styles.button}>
          <Button
            label={ButtonText.CONFIRM}
            size={BUTTON_SIZE.Large}
            onPress={() => onDone(areaInWindow(place.get(), rule, picture))}
          />
        </View>
      </View>
    </AppModal>
  );
}

/**
 * Only the proportions of the crop count: 1 by 1 and 500 by 500 give the same frame. The tighter
 * of the two limits wins, so on a screen 1000 wide and 800 high a square crop becomes 480 by 480.
 */
function frameSize(crop: Size, screen: Size): Size {
  const scale = Math.min(
    (screen.width - 2 * SPACING.S) / crop.width,
    (screen.height * HIGHEST) / crop.height,
  );
  return { width: crop.width * scale, height: crop.height * scale };
}

/**
 * The shade lies above the picture, so it must let touches through with `pointerEvents`, or the
 * photo could not be moved. Its hidden overflow cuts off the border that reaches past the screen.
 */
const styles = StyleSheet.create({
  whole: { margin: 0 },
  // Android shows a pop-up in a window of its own, where the app's `GestureRoot` hears no finger.
  picture: { flex: 1, justifyContent: 'center' },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  // A wide border darkens what lies around the frame.
  hole: { position: 'absolute', borderWidth: SHADE, borderColor: '#001826CC' },
  edge: { borderWidth: 2, borderColor: PrimaryColour.White },
  title: { position: 'absolute', left: SPACING.S, right: SPACING.S },
  buttons: {
    position: 'absolute',
    left: SPACING.S,
    right: SPACING.S,
    flexDirection: 'row',
    gap: SPACING.Xxs,
  },
  button: { flex: 1 },
});
