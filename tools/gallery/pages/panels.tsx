/*
 * Lays out the program and player panels in one column, with fixed props, so that their variants
 * can be compared side by side. Page keeps no state and passes no press handlers, so what it draws
 * depends on the props written here and on the panels themselves. Where a panel appears more than
 * once, the copies differ in selection, picture, subtitle or progress.
 */
import { StyleSheet, View } from 'react-native';
import {
  PanelBoarderedWide,
  PanelOffline,
  PanelSelect,
  PanelSelectEdit,
  PanelSelectWide,
  PanelSelectWideImage,
  PanelSquareImage,
} from '@/components/panels';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ExerciseCardTitle } from '@/player/cards/ExerciseCardTitle';
import { MinimisedRestPanel } from '@/player/deck/MinimisedRestPanel';
import { TitleWithDescription } from '@/programs/overview/TitleWithDescription';

/**
 * Shared by one wide and one square panel, each of which also appears without a picture, so both
 * forms can be seen.
 */
const cover = 'http://localhost:4000/media/covers/wide/ocean/avocado.png';
/**
 * Long enough to run over several lines, unlike the short titles around it.
 */
const description =
  'Six weeks for a strong back and steady legs. You train three times a week, with dumbbells or with what you find at home, and every second Sunday you measure how far you have come.';

/**
 * The white icon fill and white "Edit" text are passed by hand next to isSelected; change one and
 * the other must follow. The three rest panels cover fill at 40, 100 and 0, the last with
 * restInProgress false.
 */
export const Page = () => (
  <View style={styles.page}>
    <TitleWithDescription
      title="Strong from Home"
      subtitle="With Nevra"
      difficulty="BEGINNER_INTERMEDIATE"
      description={description}
      style={styles.block}
    />
    <PanelOffline />
    <View style={styles.row}>
      <PanelSelect panelTitle="Beginner" isSelected>
        <SvgIcons type={ICON_TYPE.Strength} fill={PrimaryColour.White} />
      </PanelSelect>
      <PanelSelect panelTitle="Intermediate" panelSubtitle="3 a week">
        <SvgIcons type={ICON_TYPE.Strength} />
      </PanelSelect>
      <PanelSelect panelTitle="250ml" />
    </View>
    <PanelSelectWide panelTitle="Standard" isSelected>
      <SvgIcons type={ICON_TYPE.DietStandard} fill={PrimaryColour.White} />
    </PanelSelectWide>
    <PanelSelectWide panelTitle="Vegan" />
    <PanelSelectWide panelTitle="I am an expert" expertGuide />
    <PanelBoarderedWide panelTitle="Choose another program" />
    <PanelSelectEdit isSelected>
      <AppText text="Edit" color={PrimaryColour.White} textAlign="center" />
    </PanelSelectEdit>
    <PanelSelectWideImage panelTitle="Finisher" />
    <PanelSelectWideImage panelTitle="Stretch & Recover" image={cover} />
    <PanelSelectWideImage panelTitle="Finisher" isSelected />
    <View style={styles.row}>
      <PanelSquareImage panelTitle="Full Body" />
      <PanelSquareImage panelTitle="Full Body" panelImage={cover} isSelected />
    </View>
    <ExerciseCardTitle title="Dumbbell Romanian Deadlift" />
    <MinimisedRestPanel restInProgress timeToDisplay="0:24" fill={40} workoutColor="YOGA" />
    <MinimisedRestPanel
      restInProgress
      timeToDisplay="0:24"
      fill={100}
      disableGradientOnRest
      style={{ backgroundColor: PrimaryColour.Midnight }}
    />
    <MinimisedRestPanel restInProgress={false} timeToDisplay="0:30" fill={0} />
  </View>
);

/**
 * Panels in a row share its width side by side, with the same spacing as the page padding.
 */
const styles = StyleSheet.create({
  page: { padding: SPACING.Xs },
  block: { marginBottom: SPACING.S },
  row: { flexDirection: 'row', gap: SPACING.Xs },
});
