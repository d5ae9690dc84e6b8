const ONE_MINUTE = 60_000;

export type ApiResponse<Data> = { status: number; data: Data };
/** The answer of a refused call; without a status when no answer came at all. */
export type ApiFailure = Error | ApiResponse<unknown>;
export type ApiResult<Data> = [null, ApiResponse<Data>] | [ApiFailure, null];

/** Calls one of the back ends. A call never throws: it gives `[error, response]`. */
export class ApiClient {
  constructor(private readonly baseURL: string) {}

  async fetch<Data>(path: string, { timeout = ONE_MINUTE } = {}): Promise<ApiResult<Data>> {
    const patience = new AbortController();
    const timer = setTimeout(() => patience.abort(), timeout);
    try {
      const answer = await fetch(this.baseURL + path, {
        headers: { Accept: 'application/json' },
        signal: patience.signal,
      });
      const response = { status: answer.status, data: parseBody(await answer.text()) };
      return answer.ok ? [null, response] : [response, null];
    } catch (error) {
      return [error as Error, null];
    } finally {
      clearTimeout(timer);
    }
  }
}

/** Null where there is no JSON: an answer may be empty, and a server in trouble may send a page. */
function parseBody(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
