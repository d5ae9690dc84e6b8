type Value = string | number | boolean;
export type DeepLinkParams = Record<string, Value | Record<string, Value>>;
export type DeepLinkTarget = { route?: string; params: DeepLinkParams };

const UNSAFE_NAMES = ['__proto__', 'constructor', 'prototype'];

/**
 * Reads scheme://DeepLink/Route/name=value/… Segments build an object in two steps:
 * workout=~obj/workout-id=7. Whether the route may be opened from outside is for the caller to say.
 */
export function processUrlForDeepLink(url?: string | null): DeepLinkTarget {
  const params: DeepLinkParams = Object.create(null);
  const [, address = ''] = url?.match(/:\/\/(.*)/s) ?? [];
  const [marker, route, ...segments] = address.split('/');
  if (marker !== 'DeepLink') return { params };

  for (const segment of segments) {
    const [name = '', value] = segment.split('=');
    if (value !== undefined) setParam(params, name, value);
  }
  return { route: route || undefined, params };
}

function setParam(params: DeepLinkParams, name: string, value: string) {
  // A number and a plus before the name only keep segments apart: 1+category=abs.
  const [object = '', field, ...deeper] = name.slice(name.indexOf('+') + 1).split('-');
  if (deeper.length || [object, field].some((part) => part && UNSAFE_NAMES.includes(part))) return;

  if (field === undefined) {
    params[object] = value === '~obj' ? Object.create(null) : typed(value);
    return;
  }
  const target = params[object];
  if (typeof target === 'object') target[field] = typed(value);
}

function typed(value: string): Value {
  if (value === 'true' || value === 'false') return value === 'true';
  const number = /[a-z]/i.test(value) ? 0 : Number.parseInt(value, 10);
  return number || decoded(value);
}

function decoded(text: string) {
  try {
    return decodeURI(text);
  } catch {
    return text;
  }
}
