/*
 * Lists the sections of a class by group, marks the one being played and sends a press on a
 * section to `goTo` with its start. Nothing is stored: the marked section is worked out from `now`
 * on each render.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/design/Touchable';
import { AppText, H3, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Format } from '@/helpers/durations';
import { secondsOf } from './secondsOf';
import type { VideoGroup } from './videoMetadata';

type VideoSectionsProps = {
  groups: VideoGroup[];
  /** In seconds. */
  now: number;
  goTo: (seconds: number) => void;
};

/** The parts of a class. The one on show stands out. */
export function VideoSections({ groups, now, goTo }: VideoSectionsProps) {
  // Sections without a start time are left out, as the empty array adds nothing to the list.
  const starts = groups.flatMap(({ sections }) =>
    sections.flatMap(({ startTime }) => (startTime === null ? [] : secondsOf(startTime))),
  );
  // The latest start that has been reached: with starts 0, 65 and 130 and `now` at 70 it is 65.
  // Before the first start the list is empty and the result is -Infinity, which matches no
  // section.
  const current = Math.max(...starts.filter((start) => start <= now));
  return groups.map((group) => (
    <View key={group.name} style={styles.group}>
      <H3 text={group.name} color={PrimaryColour.White} />
      {group.sections.map(({ name, startTime }) => {
        // With no place to go to, the name is plain text and cannot be pressed.
        if (startTime === null) {
          return (
            <AppText key={name} text={name} color={PrimaryColour.White} style={styles.section} />
          );
        }
        const start = secondsOf(startTime);
        const isCurrent = start === current;
        const color = isCurrent ? PrimaryColour.ActiveBlue : PrimaryColour.White;
        return (
          <Touchable
            key={startTime}
            aria-current={isCurrent}
            onPress={() => goTo(start)}
            style={styles.section}
          >
            <AppText text={name} color={color} weight={isCurrent ? WEIGHT.SemiBold : undefined} />
            <AppText text={Format.timeForDisplay(start)} color={color} />
          </Touchable>
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  group: { paddingHorizontal: SPACING.S, paddingTop: SPACING.S },
  section: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: SPACING.Xxs,
  },
});
