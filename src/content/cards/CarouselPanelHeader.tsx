/*
 * Sets a title with an optional icon and subtitle on the left, and whatever the caller passes as
 * `headerRight` on the right.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText, H2 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type CarouselPanelHeaderProps = {
  panelTitle?: string;
  /** Stands behind the title. */
  panelTileIcon?: ReactNode;
  panelSubTitle?: string;
  headerRight?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The heading over a row of cards. */
export const CarouselPanelHeader = ({
  panelTitle,
  panelTileIcon,
  panelSubTitle,
  headerRight,
  style,
}: CarouselPanelHeaderProps) => (
  <View style={[styles.header, style]}>
    <View style={styles.texts}>
      <View style={styles.title}>
        <H2 text={panelTitle} />
        {panelTileIcon}
      </View>
      {panelSubTitle && <AppText text={panelSubTitle} color={GraysColour.OriginalGray} />}
    </View>
    {headerRight}
  </View>
);

/**
 * `texts` takes all the free width, which pushes `headerRight` to the far edge and makes long
 * texts wrap before they reach it. The icon sits in the `title` row, so the subtitle starts under
 * the title.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 15,
    marginRight: SPACING.Xs,
    marginBottom: SPACING.Xxs,
  },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
});
