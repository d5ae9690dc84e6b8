import { present } from '@/helpers/lists';
import { sendGraphql } from './sendGraphql';

/** One field of the content root; undefined when the call fails or the field is empty. A list comes without its gaps. */
export async function askContent<Value>(
  operationName: string,
  document: string,
  field: string,
  variables?: object | null,
): Promise<Value | undefined> {
  const [, response] = await sendGraphql<{ Content?: Record<string, Value | null> | null }>(
    operationName,
    document,
    variables,
  );
  const value = response?.data.Content?.[field] ?? undefined;
  return Array.isArray(value) ? (present(value) as Value) : value;
}
