import { StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { PlayRoundButton } from '@/components/small/PlayRoundButton';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import type { Navigation } from '@/shell/navigation/screenNavigation';

type CompetitionPictureProps = {
  navigation: Navigation;
  url?: string | null;
  /** Plays over the whole screen. */
  video?: string | null;
};

/** The picture over a page of a competition. */
export const CompetitionPicture = ({ navigation, url, video }: CompetitionPictureProps) => (
  <AdvancedBackgroundImage
    url={url}
    alternative={AlternativeImageType.WORKOUT}
    width={DeviceWidth}
    height={DeviceWidth}
  >
    {video && (
      <View style={styles.centre}>
        <PlayRoundButton
          size={55}
          onPress={() =>
            navigation.navigate(NavigationScreens.GUIDE_VIDEO_TUTORIAL, {
              isNotTutorial: true,
              controls: true,
              guide: { video_tutorial: video },
            })
          }
        />
      </View>
    )}
  </AdvancedBackgroundImage>
);

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
