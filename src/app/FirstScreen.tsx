import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { settings } from '@/constants/settings';
import { PrimaryColour, SPACING } from '@/design/theme';
import { useIntroSlides } from '@/onboarding/useIntroSlides';

export function FirstScreen() {
  const [slide] = useIntroSlides();
  const [hasPicture, setHasPicture] = useState(false);
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={styles.screen}>
      {slide && (
        <Image
          source={{ uri: slide.image }}
          style={StyleSheet.absoluteFill}
          onLoad={() => setHasPicture(true)}
        />
      )}
      <Text style={[styles.name, { marginTop: top + SPACING.L }, hasPicture && styles.onPicture]}>
        {settings.APP_NAME}
      </Text>
      {slide && (
        <View style={{ marginBottom: bottom + SPACING.Xl }}>
          <Text style={styles.subtitle}>{slide.subtitle}</Text>
          <Text style={styles.title}>{slide.title}</Text>
          <Text style={styles.description}>{slide.description}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.M,
    backgroundColor: PrimaryColour.Midnight,
  },
  name: {
    color: PrimaryColour.White,
    fontFamily: 'Zaravovadi VF Medium',
    fontSize: 18,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  onPicture: { color: PrimaryColour.Midnight },
  subtitle: { color: PrimaryColour.Pink, fontFamily: 'Better Times', fontSize: 30 },
  title: {
    color: PrimaryColour.White,
    fontFamily: 'Zaravovadi VF Medium',
    fontSize: 38,
    lineHeight: 40,
    textTransform: 'uppercase',
  },
  description: {
    marginTop: SPACING.Xxs,
    color: PrimaryColour.IceBlue,
    fontFamily: 'RoreruzuvoZov-Regular',
    fontSize: 16,
    lineHeight: 24,
  },
});
