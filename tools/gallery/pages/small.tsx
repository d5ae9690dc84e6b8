/*
 * Shows the small building blocks on one page: poster titles, older texts, labels, tags, tabs,
 * loading and error panels, and the icon drawings. Text sizes, label positions and icons are
 * listed by looping over what their modules export, so a new entry turns up here without an edit.
 * Page has no state, and its handlers are empty, so selected and active marks stay as written.
 */
import { StyleSheet, View } from 'react-native';
import * as Icons from '@/components/icons';
import { Tabs } from '@/components/older/Tabs';
import { AppText, H3, Size, TextR } from '@/components/older/text';
import { BottomFadeOverlay } from '@/components/small/BottomFadeOverlay';
import { CommunityTag } from '@/components/small/CommunityTag';
import { DataAppText } from '@/components/small/DataAppText';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { NewLabel, POSITION } from '@/components/small/NewLabel';
import { POSTER_LAYOUT, PosterTitle } from '@/components/small/PosterTitle';
import { TagLabel } from '@/components/small/TagLabel';
import { FONT_SIZE } from '@/design/text';
import { SecondaryColour, SPACING } from '@/design/theme';
import { ButtonTab, ButtonTabs } from '@/profile/ButtonTabs';

/**
 * Takes one icon out because it is drawn separately with two colours. Whatever else the module
 * exports lands in drawings and is rendered without props, so each export there has to be a
 * component that can do without them.
 */
const { MoreActionsIcon, ...drawings } = Icons;

/**
 * Each size is at once key, text and size of its line, so the sample names itself. In DataAppText
 * the keys of data carry the same names as the bracketed words, count with 3 and goal with 12.
 * NewLabel appears once without a position in a row, then once per position inside a single card.
 * The tabs stay at index 0 because onIndexChange discards the new index; for that route
 * renderScene turns "Favourites" into "Your favourites".
 */
export const Page = () => (
  <View style={styles.page}>
    <PosterTitle
      zaravovadiText="MAKE EVERY REP"
      betterTimesText="Work"
      zaravovadiSize={FONT_SIZE.Mh1}
      style={styles.poster}
    />
    <PosterTitle zaravovadiText="WELCOME" betterTimesText="to the team" style={styles.poster} />
    <PosterTitle
      zaravovadiText="WORKOUT COMPLETE"
      betterTimesText="Well done"
      layout={POSTER_LAYOUT.BETTER_FIRST}
      zaravovadiSize={FONT_SIZE.Mh2}
      style={styles.poster}
    />
    <DataAppText text="[count] / [goal] workouts" data={{ count: 3, goal: 12 }} />
    <H3 text="Older texts" />
    {Object.values(Size).map((size) => (
      <AppText key={size} text={size} size={size} semiBold />
    ))}
    <TextR text="Regular, as it comes" />
    <View style={styles.row}>
      <TagLabel text="Live" />
      <TagLabel text="Challenge" color={SecondaryColour.DarkBlue} />
      <NewLabel />
    </View>
    <View style={styles.row}>
      <CommunityTag tagText="Motivation" onPress={() => {}} selected />
      <CommunityTag tagText="Recipes" onPress={() => {}} />
    </View>
    <ButtonTabs>
      <ButtonTab buttonText="kg" isActive onPress={() => {}} />
      <ButtonTab buttonText="lb" onPress={() => {}} />
    </ButtonTabs>
    <View style={styles.card}>
      {Object.values(POSITION).map((position) => (
        <NewLabel key={position} position={position} />
      ))}
    </View>
    <View style={styles.card}>
      <BottomFadeOverlay />
    </View>
    <View style={styles.panel}>
      <LoadingErrorPanel errorMsg="Unable To Load Trainers" onReload={() => {}} goBack={() => {}} />
    </View>
    <View style={styles.panel}>
      <LoadingErrorPanel loading />
    </View>
    <View style={styles.panel}>
      <Tabs
        navigationState={{
          index: 0,
          routes: [
            { key: 'a', title: 'Favourites' },
            { key: 'b', title: 'Customised' },
          ],
        }}
        renderScene={({ title }) => <TextR text={`Your ${title.toLowerCase()}`} />}
        onIndexChange={() => {}}
      />
    </View>
    <View style={[styles.row, styles.grey]}>
      {Object.entries(drawings).map(([name, Drawing]) => (
        <Drawing key={name} />
      ))}
      <MoreActionsIcon fill="white" circleFill="#002135" />
    </View>
  </View>
);

/**
 * The fixed height of 180 gives the labels and the fade a box to be placed in, and the panels room
 * to fill. Rows wrap, so a growing number of icons continues on the next line, and the grey
 * background keeps the white-filled icon visible.
 */
const styles = StyleSheet.create({
  page: { padding: SPACING.Xs, gap: SPACING.Xs },
  poster: { marginVertical: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.Xxs },
  card: { height: 180, borderRadius: 15, backgroundColor: SecondaryColour.DarkBlue },
  panel: { height: 180, borderWidth: 1, borderColor: '#ddd' },
  grey: { padding: 12, backgroundColor: '#c8d2d8' },
});
