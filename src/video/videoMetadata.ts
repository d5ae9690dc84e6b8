import { askContent } from '@/services/api/askContent';
import { fitnessApi } from '@/services/api/clients';

/** A part of the video. Its moment is in seconds or as on a clock; nothing leads there without one. */
export type VideoSection = { name: string; startTime: number | string | null };
export type VideoGroup = { name: string; sections: VideoSection[] };
export type MusicPlaylist = { name: string; url: string };
export type Playlists = Record<string, MusicPlaylist[]>;

export type VideoWorkoutMetadata = { videoConfig: VideoGroup[]; playlists: Playlists };

/** The parts of a class, and the music that she can have with it. What does not come is left out. */
export const getVideoWorkoutMetadata = async (
  workoutId?: string,
): Promise<VideoWorkoutMetadata> => ({
  videoConfig: workoutId ? await getVideoConfig(workoutId) : [],
  playlists: await getPlaylists(),
});

async function getVideoConfig(workoutId: string): Promise<VideoGroup[]> {
  const metadata = await askContent<{
    sections?: { name: string; exercises?: VideoSection[] | null }[] | null;
  }>('getOnDemandVideoMetadata', GET_METADATA, 'onDemandVideoMetadata', { workoutId });
  return (metadata?.sections ?? []).map(({ name, exercises }) => ({
    name,
    sections: exercises ?? [],
  }));
}

async function getPlaylists(): Promise<Playlists> {
  const sources = await askContent<{ musicSource: string; playlists: MusicPlaylist[] | null }[]>(
    'getPlaylists',
    GET_PLAYLISTS,
    'playlists',
    null,
  );
  if (!sources) return { appleMusic: [], spotify: [] };
  return Object.fromEntries(
    sources.map(({ musicSource, playlists }) => [musicSource, playlists ?? []]),
  );
}

/** Lets the player use the music service; null when there is none to be had. */
export async function fetchAppleMusicToken() {
  const [, response] = await fitnessApi.fetch<unknown>('/apple-music-token', { method: 'post' });
  return typeof response?.data === 'string' ? response.data : null;
}

const GET_METADATA = /* GraphQL */ `
  query getOnDemandVideoMetadata($workoutId: String!) {
    Content {
      onDemandVideoMetadata(workoutId: $workoutId) {
        sections {
          name
          exercises {
            name
            startTime
          }
        }
      }
    }
  }
`;

const GET_PLAYLISTS = /* GraphQL */ `
  query getPlaylists {
    Content {
      playlists {
        musicSource
        playlists
      }
    }
  }
`;
