import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ICON_SHAPE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles, styleVariables } from '@/design/styles';
import { AppText } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { useFittedText } from '@/platform/useFittedText';
import { useProfileData } from '@/services/profile/useProfileData';
import { BackControl, type BackControlProps, BareBackControl } from './BackControl';
import { HeaderActions, type HeaderActionsProps } from './HeaderActions';
import { HeaderButton } from './HeaderButton';
import { NotificationIcon } from './NotificationIcon';

export type NavBarProps = BackControlProps &
  HeaderActionsProps & {
    /** Draws nothing at all. */
    disable?: boolean;
    /** Draws the bar without its content. */
    hide?: boolean;
    transparent?: boolean;
    /** Fades the content; most of its buttons then don't answer. */
    lightHeaderContent?: boolean;
    backgroundColor?: string;
    bottomShadow?: boolean;

    /** Stands in place of every control at the left. */
    headerLeft?: ReactNode;
    noHeaderLeft?: boolean;
    /** The way back is an arrow alone. */
    noBackText?: boolean;
    /** On a screen that can't go back, the bell or else the water tracker takes the place of the arrow. */
    displayNotifBell?: boolean;
    goToNotifCenter?: () => void;
    displayWaterTracker?: boolean;

    /** Shows the logo in place of the title. */
    appLogoHeader?: boolean;
    /** Stands before the title. */
    titleLogo?: ReactNode;
    customNavTitle?: ReactNode;
    navTitle?: string;
    /** Of the title. */
    color?: string;
  };

/** The header of a screen, which lies over the screen's top. */
export function NavBar(props: NavBarProps) {
  const { top } = useSafeAreaInsets();
  const { disable, hide, transparent, lightHeaderContent, backgroundColor, bottomShadow } = props;
  if (disable) return null;

  return (
    <View
      testID="navbar"
      style={[
        Styles.navContainer,
        styles.bar,
        { height: styleVariables.baseNavHeight + top, paddingTop: top },
        (transparent || lightHeaderContent) && Styles.navContainerTransparent,
        backgroundColor !== undefined && { backgroundColor },
        bottomShadow && Styles.shadowBlackDark,
      ]}
    >
      {!hide && (
        <View style={[styles.row, lightHeaderContent && styles.faded]}>
          <View style={[styles.side, styles.left]}>
            {props.headerLeft ?? <LeftControl {...props} />}
          </View>
          <View style={styles.centre}>
            <Title {...props} />
          </View>
          <View style={[styles.side, styles.right]}>
            <HeaderActions {...props} />
          </View>
        </View>
      )}
    </View>
  );
}

function LeftControl(props: NavBarProps) {
  const { num_notifications } = useProfileData();
  if (props.noBackText) return <BareBackControl {...props} />;
  if (props.noHeaderLeft) return null;
  if (props.canGoBack) return <BackControl {...props} />;
  if (props.displayNotifBell) {
    return (
      <NotificationIcon
        num_notifications={num_notifications ?? 0}
        goToNotifCenter={props.goToNotifCenter}
      />
    );
  }
  if (!props.displayWaterTracker) return null;
  return (
    <HeaderButton
      aria-label="Water tracker"
      disabled={props.lightHeaderContent}
      onPress={() => props.navigation?.navigate('WaterTracker')}
      style={styles.water}
    >
      <SvgIcons type={ICON_TYPE.Water} />
    </HeaderButton>
  );
}

function Title({ appLogoHeader, titleLogo, customNavTitle, navTitle, color }: NavBarProps) {
  const fitted = useFittedText();
  if (appLogoHeader) {
    return (
      <SvgIcons type={ICON_TYPE.FullLogo} shape={ICON_SHAPE.Rect} fill={PrimaryColour.ActiveBlue} />
    );
  }
  return (
    <>
      {titleLogo}
      {customNavTitle ?? (
        <AppText
          text={navTitle}
          accessibilityRole="header"
          weight="SemiBold"
          fontSize="M"
          color={color}
          numberOfLines={1}
          {...fitted}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the screen's content, wherever in the screen it is written.
  bar: {
    left: 0,
    zIndex: 10,
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  faded: { opacity: 0.3 },
  // Both sides are equally wide, so that the title stands in the middle.
  side: { width: 75, flexDirection: 'row', alignItems: 'center' },
  left: { justifyContent: 'flex-start' },
  right: { justifyContent: 'flex-end' },
  centre: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  water: { alignItems: 'flex-start' },
});
