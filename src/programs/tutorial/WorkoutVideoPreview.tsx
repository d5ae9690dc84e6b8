import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { NavBar } from '@/shell/header/NavBar';
import { type HandedOver, takeOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';

export type WorkoutVideoPreviewParams = {
  /** Its name is the title. */
  exercise: { name?: string | null };
  /** Its address. */
  video?: string | null;
  /** She chooses the exercise, which leads back from here. */
  onTitlePress?: HandedOver<() => void>;
  /** Silent unless it is false. */
  muted?: boolean;
  controls?: boolean;
  resizeMode?: keyof typeof FITS;
  /** Begins later, and then without a stop. */
  automaticallyWaitsToMinimizeStalling?: boolean;
};

const { White, Midnight } = PrimaryColour;
const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', none: 'contain' } as const;

/** Shows how an exercise is done, again and again. */
export function WorkoutVideoPreview({ navigation, route }: ScreenProps<'WorkoutVideoPreview'>) {
  const {
    exercise,
    video,
    onTitlePress,
    muted = true,
    controls = false,
    resizeMode = 'cover',
    automaticallyWaitsToMinimizeStalling = false,
  } = route.params;
  const isOnTop = useScreenFocus();
  const [state, setState] = useState<'loading' | 'playing' | 'failed'>('loading');
  const chosen = takeOver(onTitlePress);
  const choose = () => {
    navigation.pop();
    chosen?.();
  };

  return (
    <Screen
      navigation={navigation}
      testID="workoutVideoPreviewScreen"
      bar={
        <NavBar navigation={navigation} transparent canGoBack hideBackText backNavColor={White} />
      }
      signs="light-content"
      background={Midnight}
    >
      {isOnTop && <StatusBar hidden />}
      <AppText
        text={exercise.name ?? ''}
        accessibilityRole="header"
        textAlign="center"
        fontSize={FONT_SIZE.H2}
        weight={WEIGHT.SemiBold}
        color={White}
        onPress={chosen && choose}
        style={styles.title}
      />
      <View style={Styles.flex}>
        {video && (
          <VideoPlayer
            uri={video}
            loop
            mixWithOthers
            muted={muted}
            controls={controls}
            fit={FITS[resizeMode]}
            waitsForData={automaticallyWaitsToMinimizeStalling}
            paused={!isOnTop}
            onFirstFrame={() => setState('playing')}
            onError={() => setState('failed')}
            style={StyleSheet.absoluteFill}
          />
        )}
        {(!video || state !== 'playing') && (
          <LoadingErrorPanel
            loading={!!video && state === 'loading'}
            errorMsg={Errors.GENERIC}
            textStyle={Styles.textWhite}
          />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ title: { padding: SPACING.Xs } });
