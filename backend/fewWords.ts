import type { MiddlewareHandler } from 'hono';
import type { Env } from './feature';

const SECOND = 5731;

/** Changes of which nobody needs to hear more than that they were made. */
const SILENT =
  /\/(unregister|user-data|favourite|remove-favourite|restart_workout|mark-all-read|logout|devices\/.*|guide-tutorial-videos|reset-workouts-to-date|update-guide-week-number|multiday-workouts|settings|(notifications|users\/workouts)\/\d+)\/?$/;
/** What comes with such an answer all the same. */
const NEWS = ['check_rewards', 'is_last_workout', 'is_final_competition_challenge_workout'];

/** Fields of the same kind. */
const SILENT_FIELDS = ['quitSession', 'subscribeToChallenge', 'unsubscribeFromChallenge'];

/** What editors have not filled in, by the name of the record. */
const LEFT_OUT = new Map([
  ['Kettle & Core', ['trainer']],
  ['Oat Pancakes', ['totalCalories', 'totalProtein', 'totalCarbs', 'totalFat']],
  ['How Many Were Left?', ['description']],
]);

/**
 * The second member is told no more than a server has to say, as a real one does it: null for what is empty, and nothing
 * about most changes.
 */
export const fewWords: MiddlewareHandler<Env> = async (c, next) => {
  await next();
  const isJson = c.res.headers.get('Content-Type')?.startsWith('application/json');
  if (c.var.member?.id !== SECOND || !isJson || !c.res.ok) return;

  const answer = await c.res.json();
  if (c.req.method === 'GET' || !SILENT.test(c.req.path)) {
    c.res = new Response(JSON.stringify(answer, nullForNothing), c.res);
    return;
  }
  const news = Object.entries(answer).filter(([field]) => NEWS.includes(field));
  c.res =
    news.length > 0
      ? new Response(JSON.stringify(Object.fromEntries(news)), c.res)
      : new Response(null, { status: 204 });
};

/** `this` is the record that has the field. */
function nullForNothing(this: { name?: string; title?: string }, field: string, value: unknown) {
  const isNothing =
    value === '' ||
    (Array.isArray(value) && value.length === 0) ||
    SILENT_FIELDS.includes(field) ||
    LEFT_OUT.get(this.name ?? this.title ?? '')?.includes(field);
  return isNothing ? null : value;
}
