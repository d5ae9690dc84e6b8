import { StyleSheet, View } from 'react-native';
import { AppText, type AppTextProps, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { splitLabels } from '../rules/splitLabels';

/** A text in which some words stand on pills: "Your program is %{on hold}%." */
export const TextWithLabels = ({ text, ...props }: AppTextProps & { text: string }) => (
  <View>
    {splitLabels(text).map((words, line) =>
      words.some(({ isLabel }) => isLabel) ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same line may come again.
        <View key={line} style={styles.line}>
          {words.map(({ isLabel, word }, place) =>
            isLabel ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same word may come again.
              <View key={place} style={styles.pill}>
                <AppText
                  text={word}
                  uppercase
                  color={PrimaryColour.White}
                  fontSize={FONT_SIZE.S}
                  weight={WEIGHT.SemiBold}
                />
              </View>
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same word may come again.
              <AppText key={place} {...props} text={word} />
            ),
          )}
        </View>
      ) : (
        // An empty line keeps its height.
        // biome-ignore lint/suspicious/noArrayIndexKey: the same line may come again.
        <AppText key={line} {...props} text={words[0]?.word || ' '} />
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  // Words and pills wrap like one text.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  pill: {
    paddingVertical: 3,
    paddingHorizontal: SPACING.Xxs,
    borderRadius: 100,
    backgroundColor: PrimaryColour.FireOrange,
  },
});
