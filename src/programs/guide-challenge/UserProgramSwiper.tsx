import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useLastShown } from '@/components/popups/useLastShown';
import { FootButton } from '@/components/small/FootButton';
import { Railroad } from '@/components/small/Railroad';
import { DeviceHeight } from '@/constants/appConstants';
import { TabPager } from '@/design/tabs/TabPager';
import { GraysColour, PrimaryColour } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import type { GuideChallenge } from '../types';
import { ChallengePage } from './ChallengePage';
import { HTMLDescriptionModal } from './HTMLDescriptionModal';

type UserProgramSwiperProps = {
  navigation: Navigation;
  /** One page each. */
  userPrograms: readonly GuideChallenge[];
  initialIndex?: number;
  selectUserProgramButtonText: string;
  /** Stands on each picture. */
  overviewBannerText: string;
  onPlanSelected: (challenge: GuideChallenge) => void;
  onDetailViewed: (challenge: GuideChallenge) => void;
  onVideoPreviewPressed: (url: string) => void;
};

/** Challenges to swipe through, and to choose one of. */
export function UserProgramSwiper({
  navigation,
  userPrograms,
  initialIndex = 0,
  selectUserProgramButtonText,
  overviewBannerText,
  onPlanSelected,
  onDetailViewed,
  onVideoPreviewPressed,
}: UserProgramSwiperProps) {
  const [index, setIndex] = useState(initialIndex);
  const [position] = useState(() => new Animated.Value(initialIndex));
  const [isMoving, setMoving] = useState(false);
  const [detailed, setDetailed] = useState<GuideChallenge>();
  const lastDetailed = useLastShown(detailed);
  const select = () => {
    const current = userPrograms[index];
    if (current) onPlanSelected(current);
  };

  return (
    <Screen
      navigation={navigation}
      testID="exploreGuideChallengesScreen"
      bar={null}
      underBar
      foot={
        <View style={styles.foot}>
          {userPrograms.length > 1 && (
            <Railroad
              index={index + 1}
              maxIndex={userPrograms.length}
              shape="circle"
              mode="exclusive"
              circleSize={10}
              color={PrimaryColour.Midnight}
              emptyFill={GraysColour.Gray}
            />
          )}
          <FootButton label={selectUserProgramButtonText} disabled={isMoving} onPress={select} />
        </View>
      }
      over={
        <HTMLDescriptionModal
          isVisible={detailed !== undefined}
          theme="Program Detail"
          title={lastDetailed?.name}
          description={lastDetailed?.description ?? ''}
          continueBtnText={selectUserProgramButtonText}
          onClosePressed={() => setDetailed(undefined)}
          onContinue={select}
        />
      }
    >
      <TabPager
        navigationState={{
          index,
          routes: userPrograms.map((challenge) => ({
            key: String(challenge.id),
            title: challenge.name,
            challenge,
          })),
        }}
        position={position}
        onIndexChange={setIndex}
        onMoving={setMoving}
        renderScene={({ challenge }) => (
          <ChallengePage
            challenge={challenge}
            bannerText={overviewBannerText}
            goBack={() => navigation.pop()}
            onVideoPreviewPressed={onVideoPreviewPressed}
            onDetailViewed={() => {
              onDetailViewed(challenge);
              setDetailed(challenge);
            }}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  foot: { minHeight: 0.14 * DeviceHeight, justifyContent: 'center' },
});
