import { uuid } from '@/helpers/uuid';

/** Travels in a screen's parameters for a value that is more than plain data. */
export type HandedOver<Value> = string & { readonly stands?: { for: Value } };

/** More than lie one over the other. What was handed over before them goes. */
const KEPT = 50;

const values = new Map<string, unknown>();

/** Keeps what a screen is given beside plain data, such as a callback, and gives the text that stands for it. */
export function handOver<Value>(value: Value): HandedOver<Value> {
  const text = uuid();
  values.set(text, value);
  const [oldest = text] = values.keys();
  if (values.size > KEPT) values.delete(oldest);
  return text;
}

/** What a text stands for; nothing for one that came by a link, or from an earlier start of the app. */
export const takeOver = <Value>(text: HandedOver<Value> | undefined) =>
  values.get(String(text)) as Value | undefined;
