import type { ImageProps } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useFoldingHeader } from '@/components/overview/useFoldingHeader';
import { BottomFadeOverlay } from '@/components/small/BottomFadeOverlay';
import { Image } from '@/design/Image';
import { Touchable } from '@/design/Touchable';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useFootRoom } from '@/shell/screen/TabBarRoom';

type StretchyScrollViewProps = {
  headerImage: ImageProps['source'];
  /** For screen readers. */
  imageName: string;
  imageWidth: number;
  imageHeight: number;
  onImagePress?: () => void;
  /** Stays over the foot of the page. */
  bottomActionButton?: ReactNode;
  children: ReactNode;
};

/** A page that begins under a large picture and scrolls over it. Who pulls the page down stretches the picture. */
export function StretchyScrollView({
  headerImage,
  imageName,
  imageWidth,
  imageHeight,
  onImagePress,
  bottomActionButton,
  children,
}: StretchyScrollViewProps) {
  const { scrollY, scrolling } = useFoldingHeader(imageHeight);
  const footRoom = useFootRoom();
  const [actionHeight, setActionHeight] = useState(0);

  const translateY = scrollY.interpolate({
    inputRange: [0, imageHeight],
    outputRange: [0, -imageHeight],
    extrapolate: 'clamp',
  });
  const scale = scrollY.interpolate({
    inputRange: [-2 * imageHeight, 0],
    outputRange: [5, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.page}>
      <Animated.View
        style={[
          styles.picture,
          { width: imageWidth, height: imageHeight, transform: [{ translateY }, { scale }] },
        ]}
      >
        <Image source={headerImage} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.ScrollView
        {...scrolling}
        contentContainerStyle={{ paddingBottom: actionHeight + footRoom + 30 }}
      >
        {/* The picture lies behind the page, so the page takes the press. */}
        <Touchable
          role="img"
          aria-label={imageName}
          activeOpacity={1}
          disabled={!onImagePress}
          onPress={onImagePress}
          style={{ height: imageHeight - OVERLAP }}
        />
        <View style={styles.content}>{children}</View>
      </Animated.ScrollView>
      {bottomActionButton && (
        <>
          <BottomFadeOverlay />
          <View
            onLayout={({ nativeEvent }) => setActionHeight(nativeEvent.layout.height)}
            style={[styles.action, { bottom: Math.max(footRoom, SPACING.M) }]}
          >
            {bottomActionButton}
          </View>
        </>
      )}
    </View>
  );
}

/** How far the page's round corners reach into the picture. */
const OVERLAP = 24;

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: {
    position: 'absolute',
    top: 0,
    pointerEvents: 'none',
    backgroundColor: GraysColour.LighterGray,
  },
  content: {
    flexGrow: 1,
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
    backgroundColor: PrimaryColour.White,
  },
  action: { position: 'absolute', left: SPACING.S, right: SPACING.S },
});
