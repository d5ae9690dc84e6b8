import type { ExerciseLogRecord } from '@/store/offlineData/exerciseLog';
import type { SavedExercise } from '@/workout/api/weightTracker';
import { loggedEntry, logRecord, ownLogRecord } from '../rules/logRecord';
import { personalBestOf } from '../rules/personalBest';
import { currentExercise } from '../rules/places';
import type { PlayerEngine } from './PlayerEngine';
import { save } from './save';
import { track } from './track';

const SHOWN_FOR = 4000;

/** Sends a record after the snapshot, so that its session is there, and celebrates a personal best in it. */
async function send(player: PlayerEngine, record: ExerciseLogRecord) {
  save(player);
  const saved = await player.ports.log.saveExercise(record).catch(() => undefined);
  if (saved && player.isOpen) player.batch(() => celebrate(player, saved));
}

function celebrate(player: PlayerEngine, saved: SavedExercise) {
  const set = personalBestOf(saved);
  if (!set) return;
  const showBanner = (personalBest: typeof player.state.banners.personalBest) =>
    player.set({ banners: { ...player.state.banners, personalBest } });
  showBanner({ exerciseName: saved.name, set });
  player.after('personalBest', SHOWN_FOR, () => showBanner(null));
  player.ports.track.message('New PB Achieved');
  track(player, 'New PB Achieved', {
    'Exercise Name': saved.name,
    Reps: set.reps ?? 'null',
    Weight: set.weight ?? 'null',
  });
}

/** Writes down what the player itself knows of the current exercise. */
export function logResult(
  player: PlayerEngine,
  set: NonNullable<ExerciseLogRecord['sets']>[number],
  note: string,
) {
  const view = player.view();
  const now = player.now();
  const logged = { sets: [{ ...set, order: 1 }], notes: [{ content: note, created_at: now }] };
  send(player, logRecord(view, currentExercise(view), logged, now));
}

/** Saves what she has changed in her log of an exercise. */
export function saveLog(player: PlayerEngine, slot = currentExercise(player.view())) {
  const view = player.view();
  if (!loggedEntry(view, slot)?.isUnsent) return;
  const record = ownLogRecord(view, slot, player.now());
  if (record) send(player, record);
}
