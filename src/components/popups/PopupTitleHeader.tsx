import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { type FONT_SIZE, H2 } from '@/design/text';
import { useTheme } from '@/design/theme';

export type PopupTitleHeaderProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  fontSize?: FONT_SIZE;
  onClosePressed?: () => void;
  disableClosing?: boolean;
  hideCloseButton?: boolean;
  closeButtonColor?: string;
  closeBtnTestId?: string;
  style?: StyleProp<ViewStyle>;
};

/** The first row of a pop-up: its title and the cross that closes it. */
export function PopupTitleHeader({
  title = '',
  titleStyle,
  fontSize,
  onClosePressed,
  disableClosing = false,
  hideCloseButton = false,
  closeButtonColor,
  closeBtnTestId = 'closeTitleHeaderBtn',
  style,
}: PopupTitleHeaderProps) {
  const { OriginalGray } = useTheme().COLOUR.Grays;
  return (
    <View style={[styles.row, style]}>
      <H2 text={title} numberOfLines={1} fontSize={fontSize} style={[styles.title, titleStyle]} />
      {!hideCloseButton && (
        <Touchable
          testID={closeBtnTestId}
          aria-label="Close"
          disabled={disableClosing}
          onPress={onClosePressed}
          style={styles.close}
        >
          <SvgIcons
            type={ICON_TYPE.CloseIcon}
            size={ICON_SIZE.Xs}
            fill={closeButtonColor ?? OriginalGray}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 24, minHeight: 60 },
  title: { flex: 1 },
  close: { padding: 24, paddingLeft: 12 },
});
