import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

export type InfoDetail = {
  /** Stands in a circle: "4". */
  text: string;
  /** A second line in the circle. */
  subText?: string;
  /** Stands under the circle: "weeks". */
  unit: string;
  /** A second line under it. */
  subUnit?: string;
};

type ExtraInfoBarProps = {
  details: readonly (InfoDetail | undefined)[];
  /** Of the button at the right end. */
  actionLabel?: string;
  onPressAction?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Some figures at a glance, and the way to all the rest. */
export const ExtraInfoBar = ({ details, actionLabel, onPressAction, style }: ExtraInfoBarProps) => (
  <View style={[styles.bar, style]}>
    {details.map((detail) => detail && <ExtraInfoBarDetail key={detail.unit} detail={detail} />)}
    {actionLabel && onPressAction && (
      <Touchable
        aria-label={actionLabel}
        activeOpacity={0.7}
        onPress={onPressAction}
        style={[styles.detail, styles.atEnd]}
      >
        <View style={[styles.circle, styles.outlined]}>
          <SvgIcons type={ICON_TYPE.View} fill={PrimaryColour.ActiveBlue} />
        </View>
        <Caption text={actionLabel} />
      </Touchable>
    )}
  </View>
);

const ExtraInfoBarDetail = ({
  detail: { text, subText, unit, subUnit },
}: {
  detail: InfoDetail;
}) => (
  <View style={styles.detail}>
    <View style={[styles.circle, styles.filled]}>
      <AppText
        text={text}
        fontSize={FONT_SIZE.M}
        weight={WEIGHT.Bold}
        color={PrimaryColour.White}
      />
      {subText && <AppText text={subText} fontSize={FONT_SIZE.Xs} color={PrimaryColour.White} />}
    </View>
    <Caption text={unit} />
    {subUnit && <Caption text={subUnit} />}
  </View>
);

const Caption = ({ text }: { text: string }) => (
  <AppText text={text} fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: SPACING.Xxs },
  detail: { alignItems: 'center', gap: SPACING.Xxxxs },
  atEnd: { marginLeft: 'auto' },
  circle: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: PrimaryColour.Midnight },
  outlined: { borderWidth: 1, borderColor: PrimaryColour.ActiveBlue },
});
