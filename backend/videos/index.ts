import { Hono } from 'hono';
import { type Env, type Feature, signedIn } from '../feature';
import { classSections } from '../media/moves/classMoves';
import { findWorkout } from '../workouts/findWorkout';

const fitness = new Hono<Env>();
/** What the player of a class shows beside the video. */
export const videos: Feature = {
  fitness,
  types: `
    extend type Content {
      onDemandVideoMetadata(workoutId: String!): VideoMetadata
      playlists: [MusicSource!]
    }
    type VideoMetadata {
      sections: [VideoSection!]!
    }
    type VideoSection {
      name: String!
      exercises: [VideoMoment!]!
    }
    type VideoMoment {
      name: String!
      startTime: Int!
    }
    type MusicSource {
      musicSource: String!
      playlists: Json
    }
  `,
  resolvers: {
    Content: {
      onDemandVideoMetadata: ({ workoutId }: { workoutId: string }) =>
        findWorkout(Number(workoutId))?.video_url ? { sections: classSections() } : null,
      playlists: () => [
        { musicSource: 'appleMusic', playlists: found('https://music.apple.com/search?term=') },
        { musicSource: 'spotify', playlists: found('https://open.spotify.com/search/') },
      ],
    },
  },
};

/** Playlists of our own there are none, so each leads to what the service finds. */
const found = (search: string) =>
  ['Cardio Party', 'Slow Flow'].map((name) => ({
    name,
    url: `${search}${encodeURIComponent(name)}`,
  }));

fitness.post('/apple-music-token', (c) => c.json(`music-of-${signedIn(c).id}`));
