/*
 * Draws a glass whose water rises to the day's percentage and plays a celebration over it once the
 * target is hit. Three layers share one box: the water at the bottom, the sun over it with a hole
 * in the shape of the glass, and the outline on top. A new percentage reaches the water through a
 * shared value, so the level moves without a render for each frame.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import waterTarget from '@/assets/animations/waterTarget.json';
import waterWave from '@/assets/animations/waterWave.json';
import { useIsSeen } from '@/components/hooks/useIsSeen';
import { standaloneIcon } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { VectorAnimation } from '@/platform/VectorAnimation';
import type { WaterDay } from '../rules/waterDay';
import { WaterGlassIcon } from './WaterGlassIcon';

/**
 * The outline is drawn in a box of 96 by 128, so this size enlarges it 1.75 times. The width and
 * height must keep that ratio.
 */
const GLASS = { width: 168, height: 224 };
/**
 * Enlarged 1.75 times like the outline, to 294, or else the hole would miss the glass. Centred,
 * the sun begins at -63 and -35, so the hole's left corner at 40 lands on 40 * 1.75 - 63 = 7, just
 * where the outline's 4 * 1.75 = 7 is.
 */
const SUN = 1.75 * 168;
/**
 * The outline's lowest line is at 124 * 1.75 = 217 of 224, which leaves these 7 below the water.
 */
const WALL = 7;
/** Of the water in a full glass. */
const FULL = GLASS.height * 0.9;

/** A pale sun behind the glass. It has a hole where the glass is, and so hides what of the water lies beside it. */
const Sun = standaloneIcon(
  168,
  168,
  PrimaryColour.WarmYellow,
  'M84 0a84 84 0 0 1 0 168a84 84 0 0 1 0-168ZM40 20 51 131A14 14 0 0 0 65 144H103A14 14 0 0 0 117 131L128 20Z',
);

/** A glass that is as full as she is near her target. */
export function WaterGlass({ today }: { today: WaterDay }) {
  const { percentageFilled, hitTarget } = today;
  const isSeen = useIsSeen();
  // Holds the day object itself, not a flag: a render with the same object does not play the
  // celebration again, while another object that has hit the target does.
  const [celebrated, setCelebrated] = useState<WaterDay>();

  // Starts at 0, so the water also rises from the bottom when the glass first appears.
  const level = useSharedValue(0);
  useEffect(() => {
    // At 50 percent the height is 201.6 * 50 / 100 = 100.8.
    level.set(withTiming((FULL * percentageFilled) / 100, { duration: 800 }));
  }, [level, percentageFilled]);
  const rising = useAnimatedStyle(() => ({ height: level.get() }));

  return (
    <View aria-hidden style={styles.place}>
      <View style={GLASS}>
        <Animated.View style={[styles.water, rising]}>
          <VectorAnimation source={waterWave} loop playing={isSeen} style={styles.wave} />
        </Animated.View>
        <View style={styles.sun}>
          <Sun width={SUN} height={SUN} />
        </View>
        <View style={StyleSheet.absoluteFill}>
          <WaterGlassIcon {...GLASS} fill={PrimaryColour.ActiveBlue} />
        </View>
      </View>
      {hitTarget && celebrated !== today && (
        <VectorAnimation
          source={waterTarget}
          onFinish={() => setCelebrated(today)}
          style={styles.celebration}
        />
      )}
    </View>
  );
}

/**
 * The water grows upwards because it is held at its bottom. The wave keeps the full size of the
 * glass and hangs from the top of that clipped box, so its surface rises with the level instead of
 * being stretched.
 */
const styles = StyleSheet.create({
  place: { height: 312, alignItems: 'center', justifyContent: 'center' },
  water: { position: 'absolute', left: 0, bottom: WALL, overflow: 'hidden' },
  wave: GLASS,
  sun: { position: 'absolute', left: (GLASS.width - SUN) / 2, top: (GLASS.height - SUN) / 2 },
  celebration: { position: 'absolute', width: 300, height: 300, pointerEvents: 'none' },
});
