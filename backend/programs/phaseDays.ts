import type { Workout } from '../../src/workout/types';
import type { TrainerKey } from '../trainers/trainerIds';
import { workout } from '../workouts/workout';
import { isSameVariant, type Phase } from './phases';
import type { Dose, ProgramSession } from './sessions';
import { daysAWeek } from './variants';

/** How much harder a level starts than that of a beginner, counted in phases. */
const HEAD_START: Partial<Record<string, number>> = { INTERMEDIATE: 1, ADVANCED: 3 };

function doseOf({ difficulty, phase }: Phase): Dose {
  const effort = phase - 1 + (HEAD_START[difficulty] ?? 0);
  return {
    sets: Math.min(3 + Math.floor(effort / 3), 5),
    kilos: (light) => Math.round(light * (1 + effort * 0.25)),
    time: (short) => Math.round((short * (1 + effort * 0.2)) / 5) * 5,
  };
}

const weeksBefore = (phases: Phase[], phase: Phase) =>
  phases
    .filter((one) => isSameVariant(one, phase) && one.phase < phase.phase)
    .reduce((sum, { week_count }) => sum + week_count, 0);

/** The workouts of a phase, day by day, each with its week. */
export function phaseDays(
  phases: Phase[],
  phase: Phase,
  trainer: TrainerKey,
  week: ProgramSession[],
): Workout[] {
  const before = weeksBefore(phases, phase);
  const sessions = week.slice(0, daysAWeek(phase.workout_frequency));
  const numbers = Array.from({ length: phase.week_count }, (_, place) => place + 1);
  return numbers.flatMap((number) =>
    sessions.map((session, day) => ({
      ...workout({
        ...session,
        id: phase.id * 1000 + number * 10 + day,
        trainer,
        groups: session.groups(doseOf(phase)),
        level: phase.difficulty === 'OPEN_LEVEL' ? 'ALL_LEVELS' : phase.difficulty,
      }),
      is_guide_workout: true,
      is_optional: day === 4,
      parent: {
        id: phase.id * 100 + number,
        name: phase.is_optional ? `Gentle week ${number}` : `Week ${before + number}`,
        order: before + number,
      },
    })),
  );
}
