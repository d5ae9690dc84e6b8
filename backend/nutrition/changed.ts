/** What a change answers. */
export const changed = (itemId: string, success = true) => ({ success, itemId, message: null });
