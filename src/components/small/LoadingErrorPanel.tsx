import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { RedoIcon } from '@/components/icons';
import { ButtonText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { TextR } from '@/design/legacy';
import { pallette, Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { SPACING } from '@/design/theme';

type LoadingErrorPanelProps = {
  loading?: boolean;
  errorMsg?: string;
  onReload?: () => void;
  goBack?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconColor?: string;
  iconSize?: number;
};

/** Fills the place of something that is on its way, or that did not come. */
export function LoadingErrorPanel({
  loading,
  errorMsg,
  onReload,
  goBack,
  style,
  textStyle,
  iconColor = pallette.brandNavy,
  iconSize = 30,
}: LoadingErrorPanelProps) {
  if (loading) return <LoadingSpinner />;

  return (
    <View style={[styles.panel, style]}>
      <TextR style={[Styles.textCenter, styles.message, textStyle]}>{errorMsg}</TextR>
      {onReload && (
        <Touchable aria-label="Try again" onPress={onReload} style={styles.reload}>
          <RedoIcon width={iconSize} height={iconSize} fill={iconColor} />
        </Touchable>
      )}
      {goBack && (
        <TextR role="link" onPress={goBack} style={[Styles.underline, styles.goBack, textStyle]}>
          {ButtonText.RETURN}
        </TextR>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.S },
  // Two lines of a like length.
  message: { maxWidth: 280, lineHeight: 20 },
  reload: { padding: 15 },
  goBack: { marginVertical: 25 },
});
