/*
 * Sets out the button components in grids, so that a change to one of them can be seen in its
 * variants at once. Button is drawn for each type, size and state, ButtonHollow for each size and
 * state, and the two icon buttons for each size with a few chosen props. Types and sizes are read
 * from the design constants, so a new one appears here by itself. No button gets a press handler;
 * the page shows looks and not behaviour.
 */
import { StyleSheet, View } from 'react-native';
import {
  BUTTON_SIZE,
  BUTTON_TYPE,
  Button,
  ButtonHollow,
  ButtonHollowIcon,
  ButtonIconCircle,
} from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { FONT_SIZE, H3, H4 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

const { ActiveBlue, Midnight, White } = PrimaryColour;
/**
 * The values serve as React keys as well, so they must differ from each other. This counts on an
 * object or enum with text values; a numeric enum would yield its names too.
 */
const SIZES = Object.values(BUTTON_SIZE);
/**
 * The name of a state is both label and key, and its object is spread into the props: Busy becomes
 * a button labelled "Busy" with busy set. Ready adds nothing and so shows the defaults. A state
 * added here adds a button to each row of sizes, for Button and ButtonHollow alike.
 */
const STATES = { Ready: {}, Disabled: { disabled: true }, Busy: { busy: true } };

/**
 * Between the grids stand cases that they don't cover: a label too long for one line, two buttons
 * that share a row, and a row of periods where only "Week" is selected, with a Midnight outline
 * and White text, while the others have ActiveBlue and Midnight.
 */
export const Page = () => (
  <View style={styles.page}>
    <H3>Button</H3>
    {Object.values(BUTTON_TYPE).map((type) => (
      <View key={type} style={styles.page}>
        {SIZES.map((size) => (
          <View key={size} style={styles.row}>
            {Object.entries(STATES).map(([state, props]) => (
              <Button key={state} label={state} type={type} size={size} {...props} />
            ))}
          </View>
        ))}
      </View>
    ))}
    <Button label="Start workout" size={BUTTON_SIZE.Large} />
    <Button label="A label that is too long for one line of it" type={BUTTON_TYPE.Secondary} />
    <View style={styles.row}>
      <Button label="Switch program" size={BUTTON_SIZE.Large} style={styles.half} />
      <ButtonHollow label="Restart program" size={BUTTON_SIZE.Large} style={styles.half} />
    </View>
    <H3>ButtonHollow</H3>
    {SIZES.map((size) => (
      <View key={size} style={styles.row}>
        {Object.entries(STATES).map(([state, props]) => (
          <ButtonHollow key={state} label={state} size={size} {...props} />
        ))}
        <ButtonHollow label="Selected" size={size} selected textColor={White} />
      </View>
    ))}
    <View style={styles.row}>
      {['Week', 'Month', 'Year', 'All'].map((label) => (
        <ButtonHollow
          key={label}
          label={label}
          size={BUTTON_SIZE.Small}
          fontSize={FONT_SIZE.S}
          selected={label === 'Week'}
          outlineColor={label === 'Week' ? Midnight : ActiveBlue}
          textColor={label === 'Week' ? White : Midnight}
        />
      ))}
    </View>
    <H3>ButtonHollowIcon</H3>
    {SIZES.map((size) => (
      <View key={size} style={styles.row}>
        <ButtonHollowIcon label="Vegan" icon={ICON_TYPE.DietVegan} size={size} />
        <ButtonHollowIcon label="Fish" icon={ICON_TYPE.DietPescatarian} size={size} selected />
      </View>
    ))}
    <H3>ButtonIconCircle</H3>
    {SIZES.map((size) => (
      <View key={size} style={styles.row}>
        <ButtonIconCircle icon={ICON_TYPE.Play} iconSize={ICON_SIZE.S} size={size} />
        <ButtonIconCircle
          icon={ICON_TYPE.FullArrowUp}
          iconSize={ICON_SIZE.S}
          size={size}
          type={BUTTON_TYPE.Secondary}
        />
        <ButtonIconCircle
          icon={ICON_TYPE.Share}
          iconSize={ICON_SIZE.S}
          size={size}
          backgroundColor={Midnight}
        />
        <ButtonIconCircle icon={ICON_TYPE.Delete} iconSize={ICON_SIZE.S} size={size} busy />
        <ButtonIconCircle icon={ICON_TYPE.Heart} iconSize={ICON_SIZE.S} size={size} disabled />
      </View>
    ))}
    <H4>On a picture</H4>
    <View style={[styles.row, styles.dark]}>
      <ButtonIconCircle
        icon={ICON_TYPE.ArrowLeft}
        iconSize={ICON_SIZE.S}
        backgroundColor={White}
        iconColor={Midnight}
      />
      <Button label="Preview" type={BUTTON_TYPE.Tertiary} />
    </View>
  </View>
);

/**
 * The style page is used for the whole page and again for the group of each type, so these groups
 * are indented twice. With half, two buttons in a row get equal widths, however long their labels
 * are.
 */
const styles = StyleSheet.create({
  page: { padding: SPACING.Xxxs, gap: SPACING.Xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
  half: { flex: 1 },
  dark: { padding: SPACING.Xs, backgroundColor: Midnight },
});
