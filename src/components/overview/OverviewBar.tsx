import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles, styleVariables } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { isIos } from '@/platform/os';
import type { FoldingHeader } from './useFoldingHeader';

type OverviewBarProps = {
  header: FoldingHeader;
  title?: string;
  /** Of the bar, in place of white. */
  color?: string;
  goBack: () => void;
  backTestID?: string;
  /** The way back is an arrow in a white circle. */
  circleBack?: boolean;
  /** Stands at the right end. */
  children?: ReactNode;
};

/** Lies over the top of an overview: the way back at once, the rest when the picture has left. */
export function OverviewBar({
  header: { isFolded, barOpacity },
  title,
  color = PrimaryColour.White,
  goBack,
  backTestID,
  circleBack,
  children,
}: OverviewBarProps) {
  const { top } = useSafeAreaInsets();
  const backColor = isFolded ? PrimaryColour.Midnight : PrimaryColour.White;
  return (
    <View pointerEvents="box-none" style={[styles.bar, { paddingTop: top }]}>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.background,
          isIos && isFolded && Styles.shadowBlackDark,
          { backgroundColor: color, opacity: barOpacity },
        ]}
      />
      <View pointerEvents="box-none" style={styles.row}>
        <View pointerEvents="box-none" style={styles.side}>
          {circleBack ? (
            <ButtonIconCircle
              testID={backTestID}
              aria-label={ButtonText.BACK}
              icon={ICON_TYPE.ArrowLeft}
              iconSize={ICON_SIZE.S}
              iconColor={PrimaryColour.Midnight}
              size={BUTTON_SIZE.Small}
              backgroundColor={PrimaryColour.White}
              onPress={goBack}
              style={Styles.shadowBlackDark}
            />
          ) : (
            <Touchable
              testID={backTestID}
              aria-label={ButtonText.BACK}
              hitSlop={SPACING.Xxs}
              onPress={goBack}
              style={styles.back}
            >
              <SvgIcons type={ICON_TYPE.ArrowLeft} size={ICON_SIZE.S} fill={backColor} />
              <AppText text={ButtonText.BACK} weight={WEIGHT.Bold} color={backColor} />
            </Touchable>
          )}
        </View>
        <AppText
          text={title}
          accessibilityRole="header"
          weight={WEIGHT.Bold}
          textAlign="center"
          numberOfLines={1}
          animated
          style={[styles.title, { opacity: barOpacity }]}
        />
        <View pointerEvents="box-none" style={[styles.side, styles.right]}>
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // It is written before the content, so that the keyboard comes to the way back first.
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  background: StyleSheet.absoluteFill,
  row: {
    height: styleVariables.baseNavHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACING.Xxs,
  },
  // Both sides are equally wide, so that the title stands in the middle.
  side: { width: 75, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  back: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
  title: { flex: 1 },
});
