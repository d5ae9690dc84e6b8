import { ScrollView, StyleSheet, View } from 'react-native';
import { ListItemEquipment } from '@/components/chips/ListItemEquipment';
import { WorkoutsText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, H3, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type EquipmentListProps = {
  hasLoaded: boolean;
  equipmentNeeded?: readonly { key?: string; name: string; image?: string | null }[] | null;
  /** Of a class on video, which asks for it in other words. */
  onDemand?: boolean;
};

/** What a workout needs. */
export const EquipmentList = ({ hasLoaded, equipmentNeeded, onDemand }: EquipmentListProps) => (
  <View style={styles.section}>
    {!hasLoaded && <LoadingSpinner />}
    {onDemand ? (
      <AppText text={WorkoutsText.EQUIPMENT_NEEDED_HEADER} weight={WEIGHT.SemiBold} />
    ) : (
      <H3 text={WorkoutsText.EQUIPMENT_NEEDED} style={styles.inset} />
    )}
    {equipmentNeeded?.length ? (
      <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false}>
        {equipmentNeeded.map(({ key, name, image }, place) => (
          <View key={key ?? name} style={place > 0 && styles.separated}>
            <ListItemEquipment itemTitle={name} itemImage={image} />
          </View>
        ))}
      </ScrollView>
    ) : (
      <AppText text={WorkoutsText.NO_EQUIPMENT_NEEDED} style={!onDemand && styles.inset} />
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: SPACING.Xxxs },
  inset: { marginHorizontal: SPACING.Xs },
  separated: { borderLeftWidth: 1, borderLeftColor: GraysColour.LighterGray },
});
