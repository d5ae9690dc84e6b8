/** What the server takes as a name in the forum. The field lets nobody type more than 30 letters. */
export const isForumUsername = (text: string) => /^\S[a-zA-Z0-9_.]*$/.test(text);
