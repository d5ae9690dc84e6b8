import { type ReactNode, useLayoutEffect, useReducer } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewProps,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { CoveredContext } from '@/components/images/InViewPort';
import { CoverContext } from '@/components/popups/useCover';
import { covered } from '@/design/covered';
import { styleVariables } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';
import { keepFocus } from '@/platform/keepFocus';
import { isIos } from '@/platform/os';
import { NavBar } from '../header/NavBar';
import type { Navigation } from '../navigation/screenNavigation';
import { useFootRoom } from './TabBarRoom';

type ScreenProps = {
  navigation: Navigation;
  title?: string;
  /** The way back is an arrow alone. */
  hideBackText?: boolean;
  /** A `NavBar` of the screen's own, in place of the one with the title and the way back; null for none. */
  bar?: ReactNode;
  /** The content begins at the top edge, below bar and status bar. */
  underBar?: boolean;
  /** One long page, and how it scrolls if that matters. Lists scroll by themselves. */
  scroll?: boolean | ScrollViewProps;
  /** Stays at the foot of the screen, and above the keyboard. */
  foot?: ReactNode;
  /** Lies over the whole screen: its sheets and pop-ups. */
  over?: ReactNode;
  /** What lies in `over` hides the content, from screen readers too. Sheets and pop-ups see to that themselves. */
  isCovered?: boolean;
  /** Of the status bar. */
  signs?: StatusBarStyle;
  background?: string;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** What every screen stands on: safe areas, header, status bar and keyboard. A screen draws only its own. */
export function Screen({
  navigation,
  title,
  hideBackText,
  bar: ownBar,
  underBar = false,
  scroll = false,
  foot,
  over,
  isCovered = false,
  signs = 'dark-content',
  background = PrimaryColour.White,
  style,
  testID,
  children,
}: ScreenProps) {
  const { top } = useSafeAreaInsets();
  const footRoom = useFootRoom();
  useOnDidFocus(navigation, signs);
  const [covers, countCovers] = useReducer((count: number, change: number) => count + change, 0);
  const isBehind = covers > 0;
  useLayoutEffect(() => (isBehind ? keepFocus() : undefined), [isBehind]);

  const bar =
    ownBar === undefined ? (
      <NavBar navigation={navigation} navTitle={title} canGoBack hideBackText={hideBackText} />
    ) : (
      ownBar
    );
  const paddingTop = underBar ? 0 : top + (bar ? styleVariables.baseNavHeight : 0);
  const paddingBottom = foot ? 0 : footRoom;
  // An iPhone can move a page to the field that she fills, but not a foot above the keyboard.
  const movesToField = isIos && scroll !== false && !foot;
  return (
    <View testID={testID} style={[styles.screen, { backgroundColor: background }]}>
      <View {...covered(isBehind)} style={styles.screen}>
        {/* The keyboard comes to the way back first. */}
        {bar && <View style={styles.bar}>{bar}</View>}
        <CoveredContext value={isCovered}>
          <KeyboardAvoidingView
            {...covered(isCovered)}
            enabled={!movesToField}
            behavior="padding"
            style={styles.screen}
          >
            {scroll ? (
              <ScrollView
                automaticallyAdjustKeyboardInsets={movesToField}
                keyboardShouldPersistTaps="handled"
                {...(scroll !== true && scroll)}
                style={[styles.screen, { marginTop: paddingTop }]}
                contentContainerStyle={[styles.page, { paddingBottom }, style]}
              >
                {children}
              </ScrollView>
            ) : (
              <View style={[styles.screen, { paddingTop, paddingBottom }, style]}>{children}</View>
            )}
            {foot && <View style={{ paddingBottom: footRoom }}>{foot}</View>}
          </KeyboardAvoidingView>
        </CoveredContext>
      </View>
      {over && (
        <CoverContext value={countCovers}>
          <View style={styles.over}>{over}</View>
        </CoverContext>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { ...StyleSheet.absoluteFill, zIndex: 10, pointerEvents: 'box-none' },
  page: { flexGrow: 1 },
  // Above the header too.
  over: { ...StyleSheet.absoluteFill, zIndex: 11, pointerEvents: 'box-none' },
});
