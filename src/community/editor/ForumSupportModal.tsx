/*
 * Shows the web page of a tag in a modal that fills the screen, under a bar with the tag's name
 * and a cross. It keeps no state of its own: the parent decides through `isVisible`, and both the
 * cross and the back button only call `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppModal } from '@/components/popups/AppModal';
import { WebPage } from '@/components/small/WebPage';
import { ButtonText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import type { ForumTag } from '../state/ForumPost';

type ForumSupportModalProps = {
  /** The tag whose page is shown. */
  tagWithURL?: ForumTag;
  isVisible: boolean;
  /**
   * Must lead the parent to set `isVisible` to false, or the modal stays open.
   */
  onClose: () => void;
};

/** The page that a tag leads to. */
export function ForumSupportModal({ tagWithURL, isVisible, onClose }: ForumSupportModalProps) {
  // The modal has no margin and reaches the screen's edges, so these insets keep the bar below the
  // status bar and the page above the bottom edge.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AppModal
      aria-label={tagWithURL?.name}
      isVisible={isVisible}
      onBackButtonPress={onClose}
      backdropOpacity={0.3}
      animationOutTiming={500}
      style={styles.whole}
    >
      <View style={[styles.panel, { marginTop: top, paddingBottom: bottom }]}>
        <View style={styles.bar}>
          <View style={styles.side} />
          <AppText
            text={tagWithURL?.name}
            weight={WEIGHT.SemiBold}
            textAlign="center"
            numberOfLines={1}
            style={styles.title}
          />
          <Touchable aria-label={ButtonText.CLOSE} onPress={onClose} style={styles.side}>
            <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} />
          </Touchable>
        </View>
        <WebPage url={tagWithURL?.web_link_url} />
      </View>
    </AppModal>
  );
}

/**
 * `side` is used twice, for the cross and for an empty view on the left. The equal widths keep the
 * title centred: on a screen 360 wide it gets 360 - 2 × 56 = 248. Change one side and the title
 * shifts.
 */
const styles = StyleSheet.create({
  whole: { margin: 0 },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  bar: { flexDirection: 'row', alignItems: 'center' },
  side: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
