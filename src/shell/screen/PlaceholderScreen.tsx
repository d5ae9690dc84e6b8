import { useNavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { loadedAlready } from '@/components/hooks/useLoaded';
import { BaseText } from '@/design/text/BaseText';
import { PRIMARY_THEME, PrimaryColour, SPACING } from '@/design/theme';
import type { ScreenName } from '@/shell/navigation/AppParams';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';

/** What a screen is given that is still to come. */
export type ToCome = Record<string, unknown> | undefined;

/** Stands where a feature's screen will be, and says which. */
function PlaceholderScreen({ route, navigation }: ScreenProps<ScreenName>) {
  const { top } = useSafeAreaInsets();
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === route.key);
  return (
    <View style={[styles.screen, { paddingTop: top + SPACING.L }]}>
      {!isFirst && (
        <BaseText style={styles.back} accessibilityRole="button" onPress={navigation.goBack}>
          Back
        </BaseText>
      )}
      <BaseText style={styles.name}>{route.name}</BaseText>
    </View>
  );
}

export const later = loadedAlready(PlaceholderScreen);

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SPACING.M, backgroundColor: PrimaryColour.White },
  back: { color: PrimaryColour.ActiveBlue, fontSize: 16 },
  name: {
    marginTop: SPACING.L,
    color: PrimaryColour.Midnight,
    fontFamily: PRIMARY_THEME.FONT.Primary.split(',')[0],
    fontSize: 24,
  },
});
