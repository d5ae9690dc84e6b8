import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { Styles } from '@/design/styles';
import { AppText } from '@/design/text';

type ListItemEquipmentProps = { itemImage?: string | null; itemTitle?: string };

/** Something that a workout needs. */
export const ListItemEquipment = ({ itemImage, itemTitle }: ListItemEquipmentProps) => (
  <View style={[Styles.mediumPanel, styles.tile]}>
    <AdvancedImage
      url={itemImage}
      alternative={AlternativeImageType.WORKOUT}
      width={62}
      height={62}
      style={Styles.listItemImageMedium}
    />
    <AppText text={itemTitle} textAlign="center" numberOfLines={1} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    marginLeft: 5,
    paddingHorizontal: 5,
  },
});
