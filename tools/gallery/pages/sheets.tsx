/*
 * Shows two bottom sheets, one with a long scrolling history and one with a choice of options,
 * over a page with a cover picture. Page drives both through refs instead of a visible flag, and
 * the sheets answer through callbacks that add a word to a list shown as text. The action sheet
 * opens by itself after the first render; the history sheet waits for its button.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { type SheetHandle, TrackedBottomSheet } from '@/components/popups/TrackedBottomSheet';
import { OptionSelectRow } from '@/components/rows/OptionSelectRow';
import { PlayRoundButton } from '@/components/small/PlayRoundButton';
import { Button } from '@/design/buttons';
import { AppText, FONT_SIZE, H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

/**
 * Rows are keyed by description, so these must differ. The second entry has no thumbnail and a
 * longer text, to show the row without a picture.
 */
const options = [
  {
    description: 'Start with four gentle weeks',
    thumbnail: 'http://localhost:4000/media/covers/square/ocean/trophy.png',
  },
  { description: 'Go straight to week one, with everything that is in it' },
];

export function Page() {
  const history = useRef<SheetHandle>(null);
  // Filled when the sheet mounts, which happens before effects run, so the effect below can
  // already call show. With the optional call, a press while the ref is empty does nothing.
  const actions = useRef<ActionSheetHandle>(null);
  // Selection is compared by identity, so this has to be one of the objects in options. If that
  // array were built inside Page, each render would make new objects and no row would match after
  // the first.
  const [chosen, setChosen] = useState(options[0]);
  const [reports, setReports] = useState<string[]>([]);
  // Gives back a handler that appends one name. Because it works from the latest list, two events
  // from the same render, such as an end following a start, both remain in order.
  const report = (name: string) => () => setReports((all) => [...all, name]);

  // It opens although it has only just been drawn.
  useEffect(() => actions.current?.show(), []);

  // Picking an option marks its row and leaves the sheet open; the header's close button and
  // "Restart Workout" both dismiss it. The last row, index 1 of 2, drops its border. The history
  // has 30 lines, day 0 being printed as 1, which gives the inner scrolling something to move.
  return (
    <GestureHandlerRootView style={styles.screen}>
      <Button label="Actions" onPress={() => actions.current?.show()} />
      <Button label="History" onPress={() => history.current?.show()} />
      <AdvancedBackgroundImage
        url="http://localhost:4000/media/covers/wide/flame/avocado.png"
        style={styles.cover}
      >
        <PlayRoundButton size={55} onPress={report('play')} />
      </AdvancedBackgroundImage>
      <AppText testID="reports" text={reports.join(' ')} />
      <TrackedBottomSheet
        ref={history}
        theme="Gallery History"
        snapPoints={[-20, 420]}
        backdrop="clear"
        enabledInnerScrolling
        renderContent={() => (
          <View style={[styles.content, styles.white]}>
            <H3 text="Goblet squat" />
            {Array.from({ length: 30 }, (_, day) => (
              <AppText key={String(day)} text={`${day + 1} March: 3 × 12 × 14 kg`} />
            ))}
          </View>
        )}
        onOpenStart={report('openStart')}
        onOpenEnd={report('openEnd')}
        onCloseStart={report('closeStart')}
        onCloseEnd={report('closeEnd')}
      />
      <ActionBottomSheet
        ref={actions}
        theme="Gallery Actions"
        snapPoints={[0, 380]}
        renderContent={() => (
          <View style={[styles.content, styles.grey]}>
            <PopupTitleHeader
              title="Choose Your Starting Point"
              fontSize={FONT_SIZE.L}
              onClosePressed={() => actions.current?.dismiss()}
              style={styles.title}
            />
            {options.map((option, index) => (
              <OptionSelectRow
                key={option.description}
                option={option}
                selected={option === chosen}
                onPress={() => setChosen(option)}
                noBorder={index === options.length - 1}
              />
            ))}
            <Button label="Restart Workout" onPress={() => actions.current?.dismiss()} />
          </View>
        )}
        setTransparentHeader={report('clearHeader')}
        unsetTransparentHeader={report('header')}
        onCloseEnd={report('closed')}
      />
    </GestureHandlerRootView>
  );
}

/**
 * The negative margin of title cancels the padding of content, so the header reaches the sheet's
 * edges; change both together. flexGrow lets the background fill a sheet that is taller than its
 * content.
 */
const styles = StyleSheet.create({
  screen: { height: 844, padding: SPACING.M, gap: SPACING.Xs },
  cover: { height: 150, alignItems: 'center', justifyContent: 'center' },
  title: { marginHorizontal: -SPACING.M },
  content: { flexGrow: 1, padding: SPACING.M, gap: SPACING.Xs },
  white: { backgroundColor: PrimaryColour.White },
  grey: { backgroundColor: GraysColour.BleakGray },
});
