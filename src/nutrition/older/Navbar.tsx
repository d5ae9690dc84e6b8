/*
 * Draws the top bar of a screen as three parts in a row: the way back, the title and whatever the
 * caller hands over for the right. The bar keeps no state, so a press goes straight to the
 * caller's handler or, without one, to `pop` of the navigation it was given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrowIcon } from '@/components/icons';
import { ButtonText } from '@/constants/texts';
import { pallette, Styles, styleVariables } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';

type NavbarProps = {
  navigation: Navigation;
  navTitle: string;
  /** The way back gives up what she writes here. */
  isCreate?: boolean;
  /**
   * Makes the title white, for a bar over something dark. It leaves the way back alone, which
   * takes `backNavColor`.
   */
  themeLight?: boolean;
  transparent?: boolean;
  headerRight?: ReactNode;
  backNavColor?: string;
  /** Runs in place of the usual way back. */
  onNavigateBack?: () => void;
};

/** A plain header. All other screens have `NavBar`. */
export function Navbar({
  navigation,
  navTitle,
  isCreate,
  themeLight,
  transparent,
  headerRight,
  backNavColor = pallette.brandNavy,
  onNavigateBack,
}: NavbarProps) {
  // The inset is added to the height and again as padding, so the row keeps its full base height
  // below the status bar. With a base of 56 and an inset of 47, the bar is 103 high and 56 remain
  // for the content.
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[
        Styles.navContainer,
        styles.bar,
        { height: styleVariables.baseNavHeight + top, paddingTop: top },
        transparent && Styles.navContainerTransparent,
      ]}
    >
      <View style={styles.side}>
        <Touchable
          hitSlop={12}
          onPress={() => (onNavigateBack ?? navigation.pop)()}
          style={styles.back}
        >
          {!isCreate && <BackArrowIcon width={16} height={20} fill={backNavColor} />}
          <AppText text={isCreate ? ButtonText.CANCEL : ButtonText.BACK} color={backNavColor} />
        </Touchable>
      </View>
      <AppText
        text={navTitle}
        accessibilityRole="header"
        weight={WEIGHT.SemiBold}
        color={themeLight ? PrimaryColour.White : PrimaryColour.Midnight}
      />
      <View style={[styles.side, styles.right]}>{headerRight}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { left: 0, zIndex: 10, flexDirection: 'row', alignItems: 'center' },
  // Both are equally wide, so that the title stands in the middle.
  side: { flex: 1, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  back: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
