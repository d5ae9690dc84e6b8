import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { extractNameInitials } from '@/helpers/texts';
import { useProfileData } from '@/services/profile/useProfileData';

/** The member's picture, or her initials. */
export function ProfileAvatar({ size }: { size?: 'large' }) {
  const { profile_image, first_name, last_name } = useProfileData();
  const side = size === 'large' ? 126 : 100;
  const circle = { width: side, height: side, borderRadius: side / 2 };

  if (profile_image?.includes('http')) {
    return <AdvancedImage url={profile_image} width={side} height={side} style={circle} />;
  }
  return (
    <View style={[circle, styles.initials]}>
      <AppText
        text={extractNameInitials(first_name, last_name)}
        fontSize={FONT_SIZE.H1}
        weight={WEIGHT.Bold}
        color={PrimaryColour.ActiveBlue}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  initials: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: PrimaryColour.ActiveBlue,
  },
});
