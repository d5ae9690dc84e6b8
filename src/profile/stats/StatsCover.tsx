/*
 * Draws the picture above her stats inside a window that is bound to the folding header. Scroll
 * position and height of that header give two motions: `moving` for the whole layer and `growing`
 * for the cover within it. Without a picture a placeholder is drawn, and the button in the corner
 * changes its look but keeps its label and action. The wrapping layers take no touches themselves,
 * so the stats can be reached around the button.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { HeroWindow } from '@/components/overview/HeroWindow';
import { heroMotion } from '@/components/overview/heroMotion';
import type { FoldingHeader } from '@/components/overview/useFoldingHeader';
import { useHasFaded } from '@/components/overview/useHasFaded';
import { BUTTON_SIZE, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { styleVariables } from '@/design/styles';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ShareStatsHeaderPlaceholder } from './ShareStatsHeaderPlaceholder';

type StatsCoverProps = {
  header: FoldingHeader;
  /** The address of her picture. */
  cover?: string;
  /**
   * Called when the picture cannot be loaded; what becomes of its address is left to the caller.
   */
  onFailed: () => void;
  onChange: () => void;
};

/** The picture over her stats, which makes way for them. */
export function StatsCover({ header, cover, onFailed, onChange }: StatsCoverProps) {
  const { moving, growing } = heroMotion(header.scrollY, header.height);
  // The limit is six tenths of the height: 240 for a header of 400. Once this is true,
  // `pointerEvents` becomes `none`, so a button that has faded with the cover does not catch a
  // touch meant for the stats.
  const hasFaded = useHasFaded(header.scrollY, 0.6 * header.height);
  const button = { 'aria-label': 'Change cover', onPress: onChange };

  return (
    <HeroWindow header={header} hasShade={false}>
      <Animated.View pointerEvents="box-none" style={[styles.place, moving]}>
        <Animated.View
          pointerEvents={hasFaded ? 'none' : 'box-none'}
          style={[styles.cover, growing]}
        >
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            {cover && (
              <AdvancedBackgroundImage
                url={cover}
                forcedLoad
                onError={onFailed}
                style={{ height: header.height }}
              />
            )}
          </View>
          {cover ? (
            <View pointerEvents="box-none" style={styles.foot}>
              <SvgIcons
                type={ICON_TYPE.IconLogo}
                width={48}
                height={48}
                fill={PrimaryColour.ActiveBlue}
              />
              <ButtonIconCircle
                {...button}
                icon={ICON_TYPE.Submenu}
                iconSize={ICON_SIZE.S}
                iconColor={PrimaryColour.Midnight}
                backgroundColor={PrimaryColour.White}
                style={styles.button}
              />
            </View>
          ) : (
            <>
              <ShareStatsHeaderPlaceholder />
              <ButtonIconCircle
                {...button}
                icon={ICON_TYPE.TakePicture}
                size={BUTTON_SIZE.Large}
                backgroundColor={PrimaryColour.Midnight}
                style={styles.button}
              />
            </>
          )}
        </Animated.View>
      </Animated.View>
    </HeroWindow>
  );
}

/**
 * `foot` has to stretch because `cover` centres its children. Otherwise it would be only as wide
 * as the logo, and the button, which is placed from the right edge of its parent, would leave the
 * corner.
 */
const styles = StyleSheet.create({
  place: StyleSheet.absoluteFill,
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: styleVariables.baseNavHeight,
    backgroundColor: PrimaryColour.IceBlue,
  },
  foot: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: SPACING.Xxs,
  },
  button: { position: 'absolute', right: SPACING.Xs, bottom: SPACING.Xs },
});
