/*
 * Gathers the current text fields, the raised search fields, tick boxes, step indicators and the
 * older inputs on one page. Fields that should react to typing either go through a small wrapper
 * with its own state or share the page's state; the others get fixed props and show one look each.
 * Two pieces of page state link several components: the long post text and the agreed flag.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Input,
  type InputProps,
  PasswordInput,
  RaisedTextInput,
  TickBox,
  TruncatedTextInput,
  VALIDATOR_TYPE,
} from '@/components/inputs';
import * as Older from '@/components/older/inputs';
import { Railroad } from '@/components/small/Railroad';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { RaisedTextInputAppend } from '@/nutrition/water/RaisedTextInputAppend';

/**
 * One element reused by many fields. React elements are immutable descriptions, so sharing it is
 * fine.
 */
const search = <SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />;
/**
 * Long enough to give the truncating field something to cut and the growing field something to
 * grow for.
 */
const post =
  'Week three is done! I never thought I would enjoy rowing, and now it is the part of the plan that I look forward to. ' +
  'Does anybody have a tip for sore hands? I tried gloves, but they slip. Chalk would be an option if the gym let me. ' +
  'And thank you all for the kind words last week, they got me through the last round of burpees on Friday evening.';

/**
 * Holds the text for one Input, so each sample can be typed in on its own. The start text is read
 * on the first render only; changing it later does not reset the field. The remaining props are
 * spread before value and onChangeText, so the wrapper's state wins over a value passed in. With
 * start '62.5' and suffixText 'kg', the field opens filled and stays editable.
 */
function Typed({ start = '', ...props }: InputProps & { start?: string }) {
  const [value, setValue] = useState(start);
  return (
    <View>
      <Input {...props} value={value} onChangeText={setValue} />
    </View>
  );
}

export function Page() {
  // Edited in the truncated field and also shown in the older growing one, which gets no change
  // handler. Typing in the first therefore resizes the second.
  const [text, setText] = useState(post);
  const [isAgreed, setAgreed] = useState(true);
  // Flips the value seen by this render, and a new function is made for each render. The first two
  // tick boxes share it: the first follows isAgreed through selected, while the second switches
  // its fill between undefined and white.
  const toggle = () => setAgreed(!isAgreed);
  return (
    <View style={styles.page}>
      <H3>Input</H3>
      <Typed placeholder="First name" />
      <Typed
        start="ana@mail"
        placeholder="Email"
        validators={[VALIDATOR_TYPE.Email]}
        forceValidation
      />
      <Typed start="training1" placeholder="Password" secureTextEntry />
      <Typed start="62.5" placeholder="Weight" suffixText="kg" />
      <Typed placeholder="Reps" suffixText="Reps" persistSuffix />
      <Typed start="ana" placeholder="User name" customValidationError="This name is taken" />
      <PasswordInput placeholder="Password" value="training1" />
      <TruncatedTextInput multiline value={text} onChangeText={setText} placeholder="Your post" />
      <TruncatedTextInput placeholder="Your post" />
      <H3>Raised</H3>
      <RaisedTextInput placeholder="Search workouts" icon={search} />
      <RaisedTextInput value="Rowing" icon={search} onClearText={() => {}} />
      <RaisedTextInput value="Rowing" icon={search} loading />
      <RaisedTextInput placeholder="Search meals" icon={search} searchFilter withShadow={false} />
      <Older.RaisedTextInput placeholder="Search" icon={search} noShadow />
      <RaisedTextInputAppend placeholder="e.g. 150" appendContent="ml" />
      <H3>Tick boxes and steps</H3>
      <View style={styles.row}>
        <TickBox toggle={toggle} selected={isAgreed} showOnlyWhenSelected />
        <TickBox toggle={toggle} viewBoxFill={isAgreed ? undefined : PrimaryColour.White} />
        <TickBox viewBoxFill={SecondaryColour.Turquoise} boxRadius={10} />
        <TickBox showOnlyWhenSelected />
        <TickBox boxHeight={16} boxWidth={16} />
      </View>
      <Railroad index={2} maxIndex={4} shape="line" mode="inclusive" />
      <Railroad
        index={2}
        maxIndex={5}
        shape="circle"
        mode="exclusive"
        circleSize={12}
        color={PrimaryColour.Midnight}
        emptyFill={GraysColour.Gray}
      />
      <Railroad index={1} maxIndex={3} shape="circle" circleSize={10} />
      <H3>Older</H3>
      <Older.TextInput placeholder="Name" iconRight={search} />
      <Older.TextInput value={text} useAutoGrowing multiline />
      <Older.PasswordInput value="training1" />
      <Older.CustomTextInputSmall value="12" />
      <Older.TextInputRounded placeholder="Search" />
      <Older.TextInputUnderline placeholder="Notes" />
      <Older.TextInputUnderlineIcon placeholder="Username" icon={search} />
      <Older.SelectInput />
      <View style={{ height: 120 }}>
        <Older.FullHeightTextArea placeholder="Add notes" multiline textAlignVertical="top" />
      </View>
    </View>
  );
}

/**
 * Only the tick boxes use the row; the other inputs are stacked in the page's column and take its
 * full width.
 */
const styles = StyleSheet.create({
  page: { padding: SPACING.Xs, gap: SPACING.Xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
});
