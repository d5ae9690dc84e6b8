import { ScrollView, StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { GuideText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { uniqBy } from '@/helpers/lists';
import type { Equipment } from '../types';

type ProgramEquipmentHorizontalProps = { equipment: readonly Equipment[]; isFetching: boolean };

/** What she needs for a program, side by side. */
export function ProgramEquipmentHorizontal({
  equipment,
  isFetching,
}: ProgramEquipmentHorizontalProps) {
  if (isFetching) return <LoadingSpinner />;
  if (equipment.length === 0) return <AppText text={GuideText.NO_EQUIPMENT} />;

  return (
    <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false}>
      {uniqBy(equipment, ({ name }) => name).map(({ name, image }) => (
        <View key={name} style={styles.item}>
          <AdvancedImage forcedLoad url={image} width={50} height={50} />
          <AppText
            text={name}
            textAlign="center"
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            color={GraysColour.OriginalGray}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    gap: SPACING.Xxxxs,
    width: 120,
    paddingHorizontal: SPACING.Xxxs,
    borderRightWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
});
