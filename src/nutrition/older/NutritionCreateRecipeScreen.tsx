/*
 * Lays out a recipe form inside the shared screen frame: a photo area with the name on it, two
 * boxes for times, sample ingredients, sample steps and a choice of meal type, with a save button
 * held at the foot. Both lists come from fixed texts, and each text is also the React key of its
 * row, so the samples of one list must differ from each other. No state is kept and no handler is
 * passed to the buttons or the name input. The small components and the styles stand below the
 * screen, which works because they are read only when it renders.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { CreateRecipeText as Text } from '@/constants/texts/createRecipeText';
import { CarrotIcon } from '@/content/cards/dietIcons';
import { BaseTextInput } from '@/design/BaseTextInput';
import { PlusCircleIcon, SelectArrowIcon } from '@/design/icons';
import { ButtonAdd, ButtonPrimary, ButtonSelect } from '@/design/legacy';
import { pallette } from '@/design/styles';
import { AppText, FONT_SIZE, H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { startWindow } from '@/platform/window';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { ChefHatIcon, TimerIcon } from './drawings';
import { Navbar } from './Navbar';
import { ListItemEditIngredient, ListItemEditMethod } from './recipeEditingRows';

/** How a recipe form could look. Nothing in it does anything; members write their recipes in `CyorScreen`. */
export const NutritionCreateRecipeScreen = ({
  navigation,
}: ScreenProps<'NutritionCreateRecipe'>) => (
  <Screen
    navigation={navigation}
    bar={<Navbar navigation={navigation} navTitle={Text.TITLE} isCreate />}
    scroll
    foot={
      <View style={styles.foot}>
        <ButtonPrimary buttonText={ButtonText.SAVE_RECIPE} />
      </View>
    }
    style={styles.page}
  >
    <View style={styles.photo}>
      <PlusCircleIcon width={32} height={32} fill={pallette.brandBlue} />
      <BaseTextInput
        placeholder={Text.NAME}
        placeholderTextColor={PrimaryColour.Midnight}
        style={styles.name}
      />
    </View>
    <View style={styles.times}>
      <TimeBox label={Text.PREP_TIME} />
      <TimeBox label={Text.COOK_TIME} />
    </View>

    <Heading text={Text.INGREDIENTS} icon={<CarrotIcon fill={pallette.brandNavy} />} />
    <View>
      {Text.SAMPLE_INGREDIENTS.map((name) => (
        <ListItemEditIngredient key={name} itemTitle={name} />
      ))}
    </View>
    <ButtonAdd buttonText={Text.ADD_INGREDIENT} />

    <Heading text={Text.METHOD} icon={<ChefHatIcon />} />
    <View>
      {Text.SAMPLE_STEPS.map((step) => (
        <ListItemEditMethod key={step} itemTitle={step} />
      ))}
    </View>
    <ButtonAdd buttonText={ButtonText.ADD_STEP} />

    <AppText text={Text.MEAL_TYPE} fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
    <ButtonSelect buttonText={Text.SELECT_PERIOD} />
  </Screen>
);

/**
 * The label has `flex: 1` and so pushes the arrow to the right edge, while the box itself shares
 * the line equally with its neighbour.
 */
const TimeBox = ({ label }: { label: string }) => (
  <View style={styles.time}>
    <TimerIcon />
    <AppText text={label} color={GraysColour.OriginalGray} style={styles.label} />
    <SelectArrowIcon width={12} height={8} />
  </View>
);

/**
 * Takes a finished element as its icon, not a component, so that the caller settles the colour, as
 * the carrot does with its fill.
 */
const Heading = ({ text, icon }: { text: string; icon: ReactNode }) => (
  <View style={styles.heading}>
    {icon}
    <H3 text={text} />
  </View>
);

/**
 * The name lies absolutely at the lower edge of the photo area, so it takes no room in the layout
 * and the plus stays in the middle. The foot is three quarters of `startWindow.width`, worked out
 * once when the module loads: a width of 400 gives 300, and a later change of the window does not
 * alter it.
 */
const styles = StyleSheet.create({
  page: { gap: SPACING.Xs, paddingHorizontal: SPACING.S },
  photo: {
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: PrimaryColour.IceBlue,
  },
  name: {
    position: 'absolute',
    left: SPACING.Xs,
    right: SPACING.Xs,
    bottom: SPACING.Xs,
    padding: 0,
    fontFamily: 'RoreruzuvoZov-Bold',
    fontSize: 22,
    color: PrimaryColour.Midnight,
  },
  times: { flexDirection: 'row', gap: SPACING.Xs },
  time: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxs,
    padding: SPACING.Xxs,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: GraysColour.LighterGray,
  },
  label: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxs,
    marginTop: SPACING.Xxs,
  },
  foot: { alignSelf: 'center', width: startWindow.width * 0.75, paddingVertical: SPACING.Xs },
});
