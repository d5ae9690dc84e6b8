/*
 * Displays the older buttons in their normal, disabled and busy looks, along with selectable
 * cards, workout indicators, two animations and the birth date input. Labelled and pictured
 * buttons are listed by hand because they take different content, a text prop or an icon child,
 * while the variants module is drawn export by export. Three state values drive the parts that
 * respond to a press.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import * as Kit from '@/design/legacy';
import * as Variants from '@/design/legacy/buttonVariants';

const { ButtonWhiteCard, DobInput, Fade, Incline, Pace, Row, SlideUp, Text, TextXS } = Kit;

const icon = <SvgIcons type={ICON_TYPE.Heart} fill="white" />;

/**
 * The keys become captions and React keys. Components listed here must accept buttonText, disabled
 * and busy, as the page passes these to each; a new button shows up only once it is added.
 */
const labelled = {
  ButtonPrimary: Kit.ButtonPrimary,
  ButtonSecondary: Kit.ButtonSecondary,
  ButtonTutorial: Kit.ButtonTutorial,
  ButtonWhiteHollow: Kit.ButtonWhiteHollow,
  ButtonSecondaryActive: Kit.ButtonSecondaryActive,
  ButtonSecondaryDashed: Kit.ButtonSecondaryDashed,
  ButtonSecondaryWhite: Kit.ButtonSecondaryWhite,
  ButtonSecondaryGrey: Kit.ButtonSecondaryGrey,
  ButtonAdd: Kit.ButtonAdd,
  ButtonSelect: Kit.ButtonSelect,
};
const off = 'Disabled';
/**
 * These names must match keys of the labelled map. One that does not match raises no error; the
 * button just loses its dark backdrop. For names not listed, the style is false, which React
 * Native ignores.
 */
const onDark = ['ButtonWhiteHollow', 'ButtonSecondaryWhite'];

/**
 * These take an icon as their child and have no visible text, so the page gives each its name as
 * aria-label and prints the name beside it.
 */
const pictured = {
  ButtonCard: Kit.ButtonCard,
  ButtonCircleWhite: Kit.ButtonCircleWhite,
  ButtonRoundPrimary: Kit.ButtonRoundPrimary,
  ButtonSquarePrimary: Kit.ButtonSquarePrimary,
  ButtonFacebook: Kit.ButtonFacebook,
  ButtonInstagram: Kit.ButtonInstagram,
  ButtonShare: Kit.ButtonShare,
};

export function Page() {
  // Holds the text of the chosen card. Since both cards compare with this one value, choosing
  // 'Gym' deselects 'Home'.
  const [selected, setSelected] = useState('Home');
  // Kept as a year-month-day string. Both date inputs write to it, but the second always receives
  // an empty value, so a date picked there appears in the first.
  const [birthday, setBirthday] = useState('1994-03-07');
  // Flipped by pressing Pace. Fade and SlideUp both read it, so one press runs the two animations
  // together, and they start out open.
  const [isOpen, setOpen] = useState(true);

  return (
    <View style={{ padding: 16, gap: 12 }}>
      {Object.entries(labelled).map(([name, Button]) => (
        <View key={name} style={onDark.includes(name) && { backgroundColor: '#00506E' }}>
          <TextXS>{name}</TextXS>
          <Row style={{ gap: 8 }}>
            <Button buttonText="Add sets" />
            <Button buttonText="Disabled" disabled />
            <Button buttonText="Busy now" busy />
          </Row>
        </View>
      ))}
      {Object.entries(pictured).map(([name, Button]) => (
        <Row key={name} style={{ gap: 8 }}>
          <Button aria-label={name}>{icon}</Button>
          <Button aria-label={name} disabled>
            {icon}
          </Button>
          <TextXS>{name}</TextXS>
        </Row>
      ))}
      <Kit.ButtonRoundPrimary workoutColor="CHALLENGE">
        <Text>Go</Text>
      </Kit.ButtonRoundPrimary>
      <Kit.ButtonPlannerCompletedWorkout
        userWorkout={{ workout: { workout_colour: 'YOGA' } }}
        style={[{ height: 30 }]}
      >
        <Text>Slow flow</Text>
      </Kit.ButtonPlannerCompletedWorkout>
      {['Home', 'Gym'].map((place) => (
        <ButtonWhiteCard
          key={place}
          buttonText={place}
          selected={selected === place}
          selectedColor="CHALLENGE"
          onPress={() => setSelected(place)}
        >
          <SvgIcons type={ICON_TYPE.Home} />
        </ButtonWhiteCard>
      ))}
      <Row style={{ gap: 24 }}>
        <Incline incline={4} />
        <Pace pace={7} onPress={() => setOpen(!isOpen)} />
      </Row>
      <Fade value={isOpen}>
        <Text>Fades</Text>
      </Fade>
      <SlideUp value={isOpen} height={40}>
        <Text>Slides</Text>
      </SlideUp>
      <DobInput value={birthday} onChange={setBirthday} />
      <DobInput value="" onChange={setBirthday} noIconLeft />
      <Kit.Button busy />
      <Kit.Button disabled>{off}</Kit.Button>
      {Object.entries(Variants).map(([name, Button]) => (
        <Button key={name}>{name}</Button>
      ))}
    </View>
  );
}
