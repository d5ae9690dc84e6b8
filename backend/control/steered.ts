/*
 * Middleware that stands before the handlers of one API. It records the request, takes a prepared
 * answer if there is one, and then waits, cuts the connection, answers itself or lets the handler
 * answer. The journal entry is completed last, through the same object.
 */
import { setTimeout as delay } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';
import type { Env } from '../feature';
import { type Api, journalEntry } from './journal';
import { takeAnswer } from './preparedAnswers';
import type { State } from './state';

/** Writes every request into the journal, and gives it the answer that was prepared for it. */
export const steered =
  (state: State, api: Api): MiddlewareHandler<Env & { Bindings: HttpBindings }> =>
  async (c, next) => {
    const entry = { ...(await journalEntry(api, c.req)), member: c.var.member?.email };
    // Recorded before any wait or cut, so a request that never gets an answer is listed too.
    state.journal.push(entry);

    const prepared = takeAnswer(state.answers, entry);
    const { status, body, headers = {}, delayMs = 0, drop, lose } = prepared;
    if (delayMs > 0) await delay(delayMs);
    if (lose) await next();
    if (drop || lose) {
      // Browsers quietly repeat a request whose connection ends without a word.
      c.env.incoming.socket.end('cut');
      // Tells the Node server to write no response of its own to the closed socket.
      c.res = RESPONSE_ALREADY_SENT;
      return;
    }

    // A body alone is enough to replace the usual answer, and then goes out with status 200. The
    // prepared headers below are added in either case.
    if (status === undefined && body === undefined) await next();
    else c.res = response(body, status);
    for (const [name, value] of Object.entries(headers)) c.header(name, value);
    entry.status = c.res.status;
  };

const response = (body: unknown, status = 200) =>
  typeof body === 'object'
    ? Response.json(body, { status })
    : new Response(body as BodyInit | undefined, { status });
