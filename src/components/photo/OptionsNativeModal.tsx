/*
 * Draws a sheet of options at the foot of the screen, in one of two looks that depend on the
 * platform. A press on an option does not run its action at once: the handler from
 * `useSheetChoice` records it and calls `onDismiss`, the parent turns `isVisible` off, and the
 * action runs when the modal reports that it has hidden. "Cancel" and a press beside the sheet go
 * straight to `onDismiss` and record nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { ButtonText } from '@/constants/texts';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { isIos } from '@/platform/os';
import { useSheetChoice } from './useSheetChoice';

type OptionsNativeModalProps = {
  isVisible: boolean;
  /** Stands above the options. */
  title: string;
  /** The name of the pop-up in analytics. */
  theme: string;
  /** The sheet has to close: for "Cancel", the phone's back button, a press beside it, and any option. */
  onDismiss: () => void;
  /** What an option does comes once the sheet has gone. */
  buttons: readonly { title: string; onPress: () => void }[];
};

/** A few options to choose from, as the phone itself would offer them. */
export function OptionsNativeModal({
  isVisible,
  title,
  theme,
  onDismiss,
  buttons,
}: OptionsNativeModalProps) {
  // `choose` and `onModalHide` share one ref inside the hook, so both have to come from the same
  // call. If `onModalHide` did not reach the modal, the sheet would close and the chosen action
  // would never run.
  const { choose, onModalHide } = useSheetChoice(theme, onDismiss);
  const { bottom } = useSafeAreaInsets();
  // The sheets below get only these wrapped handlers, never the action itself, so neither look can
  // run it too early.
  const options = buttons.map((button) => ({
    title: button.title,
    onPress: choose(button.title, button.onPress),
  }));
  const Sheet = isIos ? AppleSheet : AndroidSheet;

  // The sheet stands at least 30 points above the foot of the window. It goes higher once the
  // inset and `SPACING.Xxxs` together exceed that, as they do with an inset of 34.
  return (
    <TrackingModalWrapper
      theme={theme}
      isVisible={isVisible}
      onBackdropPress={onDismiss}
      onModalHide={onModalHide}
      backdropOpacity={0.1}
      style={[styles.place, { marginBottom: Math.max(30, bottom + SPACING.Xxxs) }]}
    >
      <Sheet title={title} options={options} onCancel={onDismiss} />
    </TrackingModalWrapper>
  );
}

type SheetProps = {
  title: string;
  /**
   * Here `onPress` already closes the sheet and puts the action off, unlike the one in `buttons`.
   */
  options: { title: string; onPress: () => void }[];
  onCancel: () => void;
};

/**
 * Titles serve as keys, here and in `AndroidSheet`, so two options of one sheet must not share a
 * title.
 */
const AppleSheet = ({ title, options, onCancel }: SheetProps) => (
  <>
    <View style={apple.box}>
      <AppText
        text={title}
        fontSize={FONT_SIZE.S}
        color="#888A88"
        textAlign="center"
        style={apple.title}
      />
      {options.map((option) => (
        <Touchable
          key={option.title}
          onPress={option.onPress}
          style={[apple.row, apple.underTheLine]}
        >
          <AppText text={option.title} color={SYSTEM_BLUE} style={apple.label} />
        </Touchable>
      ))}
    </View>
    <Touchable onPress={onCancel} style={[apple.row, apple.cancel]}>
      <AppText
        text={ButtonText.CANCEL}
        color={SYSTEM_BLUE}
        weight={WEIGHT.SemiBold}
        style={apple.label}
      />
    </Touchable>
  </>
);

const AndroidSheet = ({ title, options, onCancel }: SheetProps) => (
  <View style={android.box}>
    <AppText text={title} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
    {options.map((option) => (
      <Touchable key={option.title} onPress={option.onPress} style={android.option}>
        <AppText text={option.title} fontSize={FONT_SIZE.M} />
      </Touchable>
    ))}
    <Touchable onPress={onCancel} style={android.cancel}>
      <AppText text={ButtonText.CANCEL} uppercase weight={WEIGHT.SemiBold} />
    </Touchable>
  </View>
);

/**
 * It may stand below the sheets that use it, as they read it only when they are drawn, after the
 * whole module has run.
 */
const SYSTEM_BLUE = '#007AFF';

const styles = StyleSheet.create({
  place: {
    justifyContent: 'flex-end',
    alignSelf: 'center',
    width: '95%',
    marginHorizontal: 0,
  },
});

/**
 * The line is the upper border of each option, so the first one parts the title from the options
 * and none is drawn under the last.
 */
const apple = StyleSheet.create({
  box: { borderRadius: 14, backgroundColor: '#F4F4F6' },
  title: { paddingVertical: SPACING.Xxs, paddingHorizontal: SPACING.S },
  row: { alignItems: 'center', justifyContent: 'center', height: 56 },
  underTheLine: { borderTopWidth: 1, borderTopColor: '#D8D8DC' },
  label: { fontSize: 20 },
  cancel: { marginTop: SPACING.Xxxs, borderRadius: 14, backgroundColor: PrimaryColour.White },
});

const android = StyleSheet.create({
  box: { padding: SPACING.S, borderRadius: 12, backgroundColor: PrimaryColour.White },
  option: { paddingTop: SPACING.S },
  cancel: { alignSelf: 'flex-end', paddingTop: SPACING.S },
});
