/*
 * Offers the class's own music and the playlists as rows of a bottom sheet. The playlists, grouped
 * by source, are flattened into one list; pressing a row opens its address, marks it and reports
 * its source to `onChoose`. The marked row is kept here, apart from the source, because one source
 * can have more than one playlist.
 */
import { type Ref, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { OptionSelectRow } from '@/components/rows/OptionSelectRow';
import { VideoText } from '@/constants/texts';
import { H3 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { openExternal } from '@/platform/openExternal';
import { webAddress } from '@/shell/links/linkValues';
import type { Playlists } from './videoMetadata';

/**
 * Stands for the video's own sound. The player view compares with it to pick the file to play.
 */
export const CLASS_MUSIC = 'class';

/**
 * A source without an entry here is shown by its bare key.
 */
const names: Record<string, string> = { appleMusic: 'Apple Music', spotify: 'Spotify' };

type MusicSourcesProps = {
  ref: Ref<ActionSheetHandle>;
  title: string;
  playlists: Playlists;
  /**
   * Gets a source such as "spotify", not the address of the playlist.
   */
  onChoose: (musicSource: string) => void;
};

/** Where the music of a class comes from. A playlist opens in the app of its service. */
export function MusicSources({ ref, title, playlists, onChoose }: MusicSourcesProps) {
  const [chosen, setChosen] = useState(CLASS_MUSIC);
  // `row` is what gets marked: two Spotify playlists both report "spotify" but are told apart by
  // address. Class music has no address, so its source serves as the row.
  const choose = (musicSource: string, row = musicSource) => {
    setChosen(row);
    onChoose(musicSource);
  };
  // A playlist for which `webAddress` gives nothing is left out when the rows are drawn.
  const rows = Object.entries(playlists).flatMap(([source, lists]) =>
    lists.map(({ name, url }) => ({ source, name, url: webAddress(url) })),
  );
  const renderContent = () => (
    <ScrollView style={styles.content}>
      <H3 text={title} />
      <OptionSelectRow
        option={{ description: VideoText.CLASS_MUSIC }}
        selected={chosen === CLASS_MUSIC}
        onPress={() => choose(CLASS_MUSIC)}
      />
      {rows.map(
        ({ source, name, url }) =>
          url && (
            <OptionSelectRow
              key={url}
              option={{ description: `${names[source] ?? source}: ${name}` }}
              selected={chosen === url}
              onPress={() => {
                openExternal(url);
                choose(source, url);
              }}
            />
          ),
      )}
    </ScrollView>
  );
  return (
    <ActionBottomSheet
      ref={ref}
      theme={title}
      snapPoints={[0, 420]}
      renderContent={renderContent}
    />
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: SPACING.S, backgroundColor: GraysColour.BleakGray },
});
