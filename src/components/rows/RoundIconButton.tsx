import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { useTheme } from '@/design/theme';

type RoundIconButtonProps = { iconType?: ICON_TYPE; iconSize?: ICON_SIZE; iconFill?: string };

/** Looks like a button, for places that can be pressed as a whole. */
export const RoundIconButton = memo(function RoundIconButton({
  iconType = ICON_TYPE.ExpandIcon,
  iconSize = ICON_SIZE.S,
  iconFill,
}: RoundIconButtonProps) {
  const { ActiveBlue, White } = useTheme().COLOUR.Primary;
  return (
    <View
      style={[
        Styles.buttonRoundXSmall,
        styles.circle,
        { borderColor: ActiveBlue, backgroundColor: White },
      ]}
    >
      <SvgIcons type={iconType} size={iconSize} fill={iconFill ?? ActiveBlue} />
    </View>
  );
});

const styles = StyleSheet.create({
  circle: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
