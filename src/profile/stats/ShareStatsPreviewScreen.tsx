/*
 * Lays out the page that is turned into the shared image: the cover, the tiles and the logo at the
 * foot. ShareStatsScreen puts it in place of the interactive page while a share type is set. A
 * cover that fails to load reports through the same callback as one that is displayed, so a broken
 * picture doesn't hold up the sharing.
 */
import { StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ShareStatsHeaderPlaceholder } from './ShareStatsHeaderPlaceholder';
import { ShareStatsTileGrid, type ShareStatsTileGridProps } from './ShareStatsTileGrid';

/**
 * The grid gets everything but goToAchievements, which only the interactive page passes.
 */
type ShareStatsPreviewScreenProps = Omit<ShareStatsTileGridProps, 'goToAchievements'> & {
  /**
   * With an address a small logo lies on the cover; without one the placeholder words take its
   * place.
   */
  headerImageURI?: string;
  /** The picture is there, or will not come. */
  onPictured: () => void;
};

/** Her stats as others see them. */
export const ShareStatsPreviewScreen = ({
  headerImageURI,
  onPictured,
  ...grid
}: ShareStatsPreviewScreenProps) => (
  <View style={styles.page}>
    <View style={styles.top} />
    <AdvancedBackgroundImage
      url={headerImageURI}
      forcedLoad
      noPlaceholderBackground
      onDisplay={onPictured}
      onError={onPictured}
      style={[Styles.competitionChallengeHeroHeight, styles.cover]}
    >
      {headerImageURI ? (
        <View style={styles.logo}>
          <SvgIcons
            type={ICON_TYPE.IconLogo}
            width={48}
            height={48}
            fill={PrimaryColour.ActiveBlue}
          />
        </View>
      ) : (
        <ShareStatsHeaderPlaceholder />
      )}
    </AdvancedBackgroundImage>
    <ShareStatsTileGrid {...grid} />
    <View style={styles.foot}>
      <SvgIcons type={ICON_TYPE.FullLogo} width={150} height={120} fill={PrimaryColour.IceBlue} />
    </View>
  </View>
);

/**
 * Shrinking is weighted by factor times height: 100 × 120 = 12000 for the foot against 1 × 60 = 60
 * for the top. If 40 points are missing, the foot gives nearly all of them; once it is down to its
 * minHeight of 60, the top gives the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PrimaryColour.ActiveBlue },
  // On a short phone first the logo comes nearer, then all moves up.
  top: { flexShrink: 1, height: 60 },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 15,
    marginBottom: SPACING.Xxxs,
    borderRadius: 10,
    backgroundColor: PrimaryColour.IceBlue,
    overflow: 'hidden',
  },
  logo: { flex: 1, justifyContent: 'flex-end', paddingBottom: SPACING.Xxxs },
  foot: { flexShrink: 100, minHeight: 60, alignItems: 'center', justifyContent: 'center' },
});
