/*
 * Exercises the two image components with a working address, one named as missing, an offline
 * file, each alternative picture, and no source at all. Below them follow twelve numbered rows
 * that make the page long enough to scroll. There is no state; each case is set by its props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { NewLabel, POSITION } from '@/components/small/NewLabel';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';

const cover = 'http://localhost:4000/media/covers/square/flame/trophy.png';

/**
 * The rows at the end add '?row=0' to '?row=11' to the same picture, so each has an address of its
 * own and is not served as a repeat of its neighbour.
 */
export const Page = () => (
  <View style={styles.page}>
    <View style={styles.row}>
      <AdvancedImage url={cover} style={styles.small} width={90} height={90} />
      <AdvancedImage url="http://localhost:4000/media/none.png" width={90} height={90} />
      <AdvancedImage isOffline offline="file:///gone.png" width={90} height={90} />
    </View>
    <View style={styles.row}>
      {Object.values(AlternativeImageType).map((type) => (
        <AdvancedImage key={type} alternative={type} width={80} height={80} />
      ))}
    </View>
    <AdvancedBackgroundImage url={cover} height={190} style={styles.card}>
      <H3 text="On top" color="white" style={styles.title} />
      <NewLabel position={POSITION.TopRight} />
    </AdvancedBackgroundImage>
    <AdvancedBackgroundImage height={100} style={styles.card}>
      <H3 text="No picture" style={styles.title} />
    </AdvancedBackgroundImage>
    {Array.from({ length: 12 }, (_, row) => (
      <View key={String(row)} style={styles.row}>
        <AdvancedImage url={`${cover}?row=${row}`} width={150} height={150} />
        <Text>{row}</Text>
      </View>
    ))}
  </View>
);

/**
 * A radius of 45 is half of 90, which turns the small picture into a circle. The card's flex-end
 * pushes its title to the bottom edge.
 */
const styles = StyleSheet.create({
  page: { padding: SPACING.Xs, gap: SPACING.Xs },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.Xxs },
  small: { width: 90, height: 90, borderRadius: 45 },
  card: { borderRadius: 15, justifyContent: 'flex-end' },
  title: { padding: 12 },
});
