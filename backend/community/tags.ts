/** What posts are about. The last one is no topic: it leads to a page. */
export const tags = [
  { id: 1, name: 'Training', web_link_url: null },
  { id: 2, name: 'Food', web_link_url: null },
  { id: 3, name: 'Wins', web_link_url: null },
  { id: 4, name: 'Motivation', web_link_url: null },
  { id: 5, name: 'Mums', web_link_url: null },
  { id: 6, name: 'Get help', web_link_url: '/media/forum/help' },
] as const;

export const TOPIC = { training: 1, food: 2, wins: 3, motivation: 4, mums: 5 } as const;
export type Topic = keyof typeof TOPIC;
