/*
 * Draws a title with a search field over its right side that widens when focused and narrows when
 * emptied. One animated width drives both movements, for the opacity of the title is derived from
 * it. The text itself belongs to the parent; only the open state and the width are kept here.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, type TextInput as TextInputRef, View } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { ExploreWorkoutsText } from '@/constants/texts';
import { FavouritesText } from '@/constants/texts/favouritesText';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { TextInput } from '@/design/legacy';
import { Touchable } from '@/design/Touchable';
import { H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

type FavouritesHeadingProps = {
  text: string;
  onChangeText: (text: string) => void;
  isSearching: boolean;
};

/**
 * The two widths are also the ends of the fade below, so a change here moves both together.
 */
const NARROW = 0.3 * DeviceWidth;
const WIDE = 0.88 * DeviceWidth;

/** The title of her favourites, and a field that takes its place while she searches them. */
export function FavouritesHeading({ text, onChangeText, isSearching }: FavouritesHeadingProps) {
  // Focus or typed text opens the field, and an emptied text closes it.
  const [isOpen, setOpen] = useState(false);
  // Made inside the initialiser, so one animated value lasts for the life of the component and is
  // not replaced on a render.
  const [width] = useState(() => new Animated.Value(NARROW));
  const field = useRef<TextInputRef>(null);
  useEffect(() => {
    // The native driver can't animate layout properties such as `width`, so this has to run in
    // JavaScript.
    const motion = Animated.timing(width, {
      toValue: isOpen ? WIDE : NARROW,
      duration: 250,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    motion.start();
    // Clearing the text narrows the field, and taking the focus away as well puts the keyboard
    // down.
    if (!isOpen) field.current?.blur();
    // Stops a motion that is still under way before the next one starts, or when the component
    // goes away.
    return () => motion.stop();
  }, [width, isOpen]);

  // Typing and the clear button both pass through here. An empty string closes the field and tells
  // the parent, so the two can't drift apart.
  const change = (changed: string) => {
    setOpen(changed !== '');
    onChangeText(changed);
  };
  // Runs against the width: on a device 400 wide the field goes from 120 to 352, and halfway, at
  // 236, the title has an opacity of 0.5.
  const opacity = width.interpolate({ inputRange: [NARROW, WIDE], outputRange: [1, 0] });
  return (
    <View style={styles.row}>
      <Animated.View aria-hidden={isOpen} style={{ opacity }}>
        <H2 text={FavouritesText.MY_FAVOURITES} />
      </Animated.View>
      <Animated.View style={[styles.box, { width }]}>
        <TextInput
          ref={field}
          testID="searchFavouritesInput"
          placeholder={ExploreWorkoutsText.SEARCH_INPUT_PLACEHOLDER}
          returnKeyType="search"
          value={text}
          onFocus={() => setOpen(true)}
          onChangeText={change}
          style={styles.field}
        />
        {isOpen &&
          (isSearching ? (
            <View style={styles.icon}>
              <LoadingSpinner />
            </View>
          ) : (
            <Touchable
              aria-label="Clear"
              hitSlop={SPACING.Xxs}
              onPress={() => change('')}
              style={styles.icon}
            >
              <SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
            </Touchable>
          ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: SPACING.S,
  },
  box: {
    position: 'absolute',
    right: SPACING.S,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: PrimaryColour.Midnight,
  },
  field: { flex: 1, borderBottomWidth: 0 },
  icon: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
});
