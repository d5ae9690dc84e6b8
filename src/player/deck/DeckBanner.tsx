import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlayerText } from '@/constants/texts';
import { Image } from '@/design/Image';
import { MedalIcon } from '@/design/icons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { BannerModel } from '../rules/DeckModel';

type DeckBannerProps = {
  banner: BannerModel;
  /** Her picture stands beside a personal best. */
  trainer?: (object & { image_profile?: string | null }) | null;
};

/** Good news, for a moment, at the top. */
export function DeckBanner({ banner, trainer }: DeckBannerProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      aria-live="polite"
      pointerEvents="none"
      style={[styles.banner, { top: top + SPACING.Xxs }]}
    >
      {banner.kind === 'rounds' ? (
        <AppText
          text={banner.text}
          color={PrimaryColour.White}
          weight={WEIGHT.Bold}
          style={styles.rounds}
        />
      ) : (
        <PersonalBest banner={banner} trainer={trainer} />
      )}
    </Animated.View>
  );
}

const PersonalBest = ({
  banner: { exerciseName, set },
  trainer,
}: DeckBannerProps & { banner: Extract<BannerModel, { kind: 'personalBest' }> }) => (
  <>
    <Image
      source={trainer?.image_profile || require('@/images/derud-2020-avatar.png')}
      style={styles.trainer}
    />
    <View style={styles.texts}>
      <AppText text={PlayerText.NEW_PB} color={PrimaryColour.White} weight={WEIGHT.Bold} />
      <AppText
        text={PlayerText.personalBest(exerciseName, set.reps, `${set.weight}${set.unit}`)}
        color={PrimaryColour.White}
        fontSize={FONT_SIZE.Xs}
        numberOfLines={2}
      />
    </View>
    <MedalIcon width={30} height={30} />
  </>
);

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: SPACING.Xxs,
    right: SPACING.Xxs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    minHeight: 56,
    paddingHorizontal: SPACING.Xs,
    paddingVertical: SPACING.Xxxs,
    borderRadius: 28,
    backgroundColor: PrimaryColour.Midnight,
  },
  rounds: { flex: 1, textAlign: 'center' },
  trainer: { width: 36, height: 36, borderRadius: 18 },
  texts: { flex: 1 },
});
