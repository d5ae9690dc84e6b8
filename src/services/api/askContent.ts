import { sendGraphql } from './sendGraphql';

/** One field of the content root; undefined when the call fails or the field is empty. */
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
  return response?.data.Content?.[field] ?? undefined;
}
