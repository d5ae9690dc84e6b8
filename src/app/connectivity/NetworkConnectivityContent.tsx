import { Pressable, StyleSheet, View } from 'react-native';
import { OfflineSheetText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';

export function NetworkConnectivityContent() {
  const { hideNetworkConnectivityModal, onNavigateToOffline } = useNetworkConnectivity();
  return (
    <View style={styles.sheet}>
      <View style={styles.title}>
        <View style={Styles.offlineIndicator} />
        <AppText
          text={OfflineSheetText.IS_OFFLINE}
          fontSize={FONT_SIZE.M}
          weight={WEIGHT.SemiBold}
          style={styles.name}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={16}
          onPress={hideNetworkConnectivityModal}
        >
          <SvgIcons
            type={ICON_TYPE.CloseIcon}
            width={16}
            height={16}
            fill={GraysColour.OriginalGray}
          />
        </Pressable>
      </View>
      <AppText text={OfflineSheetText.CONNECT} style={styles.advice} />
      <Pressable accessibilityRole="button" style={styles.strip} onPress={onNavigateToOffline}>
        <AppText text={OfflineSheetText.GO_TO_SAVED_WORKOUTS} weight={WEIGHT.SemiBold} />
        <SvgIcons type={ICON_TYPE.ArrowRight} width={30} height={24} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingTop: SPACING.Xxxs, backgroundColor: PrimaryColour.White },
  title: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACING.M },
  name: { flex: 1, marginLeft: SPACING.Xxxs },
  advice: { marginTop: SPACING.Xxxs, marginBottom: SPACING.S, paddingHorizontal: SPACING.M },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.M,
    paddingVertical: SPACING.Xs,
    backgroundColor: GraysColour.BleakGray,
  },
});
