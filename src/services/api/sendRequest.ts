import {
  HTTP_STATUS_CODE_BAD_REQUEST,
  HTTP_STATUS_CODE_SUCCESS,
} from '@/constants/contentModel/httpStatus';
import { present } from '@/helpers/lists';
import { withParams } from '@/helpers/requestParams';

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';

export type ApiRequest = {
  url: string;
  method: Method;
  headers: Record<string, string>;
  /** The JSON body or the form of a post, put or patch; otherwise parameters of the address. */
  payload?: object;
  /** In milliseconds; without one the request waits as long as the platform does. */
  timeout?: number;
  /** What a tracking event that the answer asks for says about the request. */
  meta?: { trackingData: { route: string | undefined } };
};

export type ApiResponse<Data = unknown> = {
  status: number;
  /** Null when the answer is empty, undefined when it is no JSON. */
  data: Data;
  /** By their names in lower case. */
  headers: Record<string, string>;
  config: ApiRequest;
};

/** A refused call is the answer that came; without an answer it is an error that has no status. */
export type ApiFailure = ApiResponse | (Error & { status?: undefined; data?: undefined });

/** `[error, response]`; one of them is null. */
export type ApiResult<Data = unknown> =
  [error: null, response: ApiResponse<Data>] | [error: ApiFailure, response: null];

/** She has waited for as long as the request may take: whatever else is tried would come too late for her. */
export class TimeoutError extends Error {}

/**
 * Sends a request and reads its answer, whatever the status. Throws when no answer comes, or a page in its place: a proxy
 * sends one with a good status, and what she changed is lost.
 */
export async function sendRequest(request: ApiRequest): Promise<ApiResponse> {
  const { timeout } = request;
  const patience = new AbortController();
  const timer = timeout && setTimeout(() => patience.abort(), timeout);
  try {
    const answer = await fetch(addressOf(request), {
      method: request.method.toUpperCase(),
      headers: headersOf(request),
      body: bodyOf(request),
      signal: patience.signal,
    });
    const text = await answer.text();
    if (answer.ok && isPage(request, answer, text)) throw new Error('A page came as the answer');
    return {
      status: answer.status,
      data: parseBody(text),
      headers: Object.fromEntries(answer.headers.entries()),
      config: request,
    };
  } catch (error) {
    // Each platform has an error of its own for it.
    throw patience.signal.aborted ? new TimeoutError('No answer came in time') : error;
  } finally {
    clearTimeout(timer);
  }
}

export const isSuccess = ({ status }: ApiResponse) =>
  status >= HTTP_STATUS_CODE_SUCCESS && status < HTTP_STATUS_CODE_BAD_REQUEST;

const hasBody = ({ method }: ApiRequest) => method !== 'get' && method !== 'delete';
const isForm = (payload?: object) => payload instanceof FormData;

const addressOf = (request: ApiRequest) =>
  hasBody(request) ? request.url : withParams(request.url, { ...request.payload });

function headersOf({ headers, payload }: ApiRequest) {
  if (!isForm(payload)) return headers;
  // The platform names the type of a form, with the boundary that it puts between the parts.
  const { 'Content-Type': _json, ...others } = headers;
  return others;
}

function bodyOf(request: ApiRequest) {
  const { payload = {} } = request;
  if (!hasBody(request)) return undefined;
  return isForm(payload) ? (payload as FormData) : JSON.stringify(payload);
}

/** A blank one says nothing of what was asked for. What she has changed may well be answered so. */
const isPage = ({ method }: ApiRequest, { status, headers }: Response, text: string) => {
  if (text.trim()) return text.trimStart().startsWith('<');
  const isHtml = !!headers.get('content-type')?.startsWith('text/html');
  return method === 'get' && status === HTTP_STATUS_CODE_SUCCESS && isHtml;
};

/** An answer may be empty, and a server in trouble may send a page. */
function parseBody(text: string) {
  if (!text.trim()) return null;
  try {
    return JSON.parse(text, closeGaps);
  } catch {
    return undefined;
  }
}

/** Servers send null for what has gone from a list. Among numbers it keeps its place: each counts something else. */
const closeGaps = (_key: string, value: unknown) =>
  Array.isArray(value) && !value.some(Number.isFinite) ? present(value) : value;
