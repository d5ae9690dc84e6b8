import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { PlayRoundButton } from '@/components/small/PlayRoundButton';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { styleVariables } from '@/design/styles';
import { NavBar } from '@/shell/header/NavBar';
import { Screen } from '@/shell/screen/Screen';

type CompetitionPageProps = Pick<
  ComponentProps<typeof Screen>,
  'navigation' | 'testID' | 'signs' | 'foot' | 'over' | 'children'
> & {
  picture?: string | null;
  /** Plays over the whole screen. */
  video?: string | null;
  scrollEnabled?: boolean;
};

/** A page of a competition, under its picture. The bar has no ground until the picture has left. */
export function CompetitionPage({
  navigation,
  picture,
  video,
  signs,
  scrollEnabled,
  children,
  ...screen
}: CompetitionPageProps) {
  const { top } = useSafeAreaInsets();
  const [isOnPicture, setOnPicture] = useState(true);
  const edge = DeviceWidth - top - styleVariables.baseNavHeight;

  return (
    <Screen
      {...screen}
      navigation={navigation}
      underBar
      signs={isOnPicture ? signs : undefined}
      bar={
        <NavBar
          navigation={navigation}
          transparent={isOnPicture}
          canGoBack
          circleBack
          hideBackText
        />
      }
      scroll={{
        scrollEnabled,
        scrollEventThrottle: 16,
        onScroll: ({ nativeEvent }) => setOnPicture(nativeEvent.contentOffset.y < edge),
      }}
    >
      <AdvancedBackgroundImage
        url={picture}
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
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
