/*
 * Styles labelled fields, radio buttons and check boxes. Entries that use a font part spread it
 * first, so the size and colour written after it win. The states of a control are separate
 * entries: some, such as disabled, only add a value to a base, while the check box backdrops each
 * carry the full shape. inputs.ts has a textInput too, so in an object that spreads both, the
 * later one replaces the earlier.
 */
import { GraysColour, SecondaryColour } from '@/design/theme';
import { colour } from '../colour';
import { pallette } from '../pallette';
import { bold, border, centred, centredRow, circle, hairline, regular, square } from '../parts';
import type { StyleFragment } from '../StyleFragment';
import { styleVariables } from '../styleVariables';

/**
 * A radius of 10 on a side of 20 makes this a full circle; keep it at half the side if the size
 * changes. The three backdrops share it so that a box keeps its size when its state changes, with
 * an outline at rest and a fill when active or disabled.
 */
const checkbox = { ...square(20), borderRadius: 10, ...centred };

/** Plain fields with their labels, radio buttons and check boxes. */
export const forms = {
  formGroup: { marginBottom: 20 },
  label: { ...regular, fontSize: styleVariables.fontSizeLabel, color: pallette.brandNavy },
  inputLabel: { fontSize: 16, textTransform: 'uppercase', color: colour.label },
  inputLabelFlat: { fontSize: 16, color: pallette.brandNavy },
  inputContainer: { ...centredRow, alignSelf: 'stretch' },
  input: { flex: 1, ...regular, color: styleVariables.input },
  inputLarge: { fontSize: styleVariables.fontSizeInputLarge },
  textInput: {
    paddingLeft: 5,
    borderWidth: styleVariables.inputBorderWidth,
    borderColor: pallette.textLight,
    backgroundColor: colour.inputBackground,
    color: styleVariables.input,
  },
  ingredientTextInput: {
    ...bold,
    fontSize: styleVariables.fontSizeBase,
    color: pallette.brandNavy,
    textAlign: 'right',
  },
  inputIndent: { paddingLeft: 40 },
  inputAppendContainer: { ...centredRow },
  disabled: { opacity: styleVariables.disabledOpacity },
  disabledText: { color: colour.disabledText },

  radio: { ...circle(20), ...border(pallette.divider, hairline) },
  radioText: { color: colour.radioText },
  radioTextActive: { ...bold, color: colour.radioTextActive },

  checkboxBackdrop: { ...checkbox, ...border(GraysColour.OriginalGray), overflow: 'hidden' },
  checkboxBackdropActive: {
    ...checkbox,
    backgroundColor: SecondaryColour.Turquoise,
    overflow: 'hidden',
  },
  checkboxBackdropDisabled: { ...checkbox, backgroundColor: GraysColour.Gray },
  checkboxRoundedSquare: { ...square(30), borderRadius: 5, ...centred },
  checkboxRoundedCircle: { ...circle(24), ...centred },
  tickBoxViewDefault: { ...square(18), borderRadius: 3, ...centred },
} satisfies StyleFragment;
