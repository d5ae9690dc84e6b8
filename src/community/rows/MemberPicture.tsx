import { StyleSheet, View } from 'react-native';
import { ProfileLightIcon } from '@/components/icons';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { Styles } from '@/design/styles';
import { GraysColour } from '@/design/theme';

/** The round picture of a member, or a drawn face for one who has none. */
export const MemberPicture = ({ url }: { url?: string | null }) =>
  url ? (
    <AdvancedImage url={url} width={46} height={46} style={Styles.avatarThread} />
  ) : (
    <View style={[Styles.avatarThread, styles.faceless]}>
      <ProfileLightIcon />
    </View>
  );

const styles = StyleSheet.create({
  faceless: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GraysColour.BleakGray,
  },
});
