import type { HonoRequest } from 'hono';
import { BASES } from '../feature';

export type Api = Exclude<keyof typeof BASES, 'media'>;

/** A request as it came. */
export type JournalEntry = {
  api: Api;
  method: string;
  /** Without the base of the API. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** Parsed when it is JSON; a form by its fields, files by name, type and size. */
  body?: unknown;
  /** The name of a GraphQL operation. */
  operation?: string;
  /** The e-mail address of the member whose credential came with it. */
  member?: string;
  /** Missing until the answer is sent, and for good when the connection was cut. */
  status?: number;
};

export async function journalEntry(api: Api, request: HonoRequest): Promise<JournalEntry> {
  const path = request.path.slice(BASES[api].length);
  const body = await readBody(request);
  return {
    api,
    method: request.method,
    path,
    query: request.query(),
    headers: request.header(),
    body,
    operation: path === '/graphql' ? operationName(body) : undefined,
  };
}

async function readBody(request: HonoRequest): Promise<unknown> {
  if (request.header('Content-Type')?.startsWith('multipart/')) {
    const fields = Object.entries(await request.parseBody());
    return Object.fromEntries(fields.map(([name, value]) => [name, described(value)]));
  }
  const text = await request.text();
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
}

const described = (value: string | File) =>
  typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size };

function operationName(body: unknown) {
  const { operationName, query = '' } = (body ?? {}) as Record<string, string>;
  return operationName ?? /\b(?:query|mutation)\s+(\w+)/.exec(query)?.[1];
}
