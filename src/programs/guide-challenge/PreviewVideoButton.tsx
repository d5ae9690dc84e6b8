import { StyleSheet } from 'react-native';
import { ImmutableText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

/** Plays a video of what the picture below it shows. */
export const PreviewVideoButton = ({ onPressed }: { onPressed: () => void }) => (
  <Touchable onPress={onPressed} style={styles.button}>
    <SvgIcons type={ICON_TYPE.Play} size={ICON_SIZE.S} fill={PrimaryColour.White} />
    <AppText text={ImmutableText.PREVIEW} weight={WEIGHT.SemiBold} color={PrimaryColour.White} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxs,
    paddingHorizontal: SPACING.Xs,
    paddingVertical: SPACING.Xxxs,
    borderWidth: 1,
    borderColor: PrimaryColour.White,
    borderRadius: SPACING.M,
  },
});
