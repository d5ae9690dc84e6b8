const escaped = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/**
 * What a member has written, as the forum keeps it: paragraphs, with an element around each name that she mentions.
 * Any other markup is text.
 */
export const storedText = (text: string) =>
  text
    .split(/<TagUser>(.*?)<\/TagUser>/)
    .map((part, place) =>
      place % 2 ? `<TagUser>${withoutMarkup(part)}</TagUser>` : withoutMarkup(part),
    )
    .join('')
    .split(/\n\s*\n/)
    .map((paragraph) => `<p>${paragraph.trim().replaceAll('\n', '<br>')}</p>`)
    .join('');

const withoutMarkup = (text: string) =>
  text.replace(/[&<>]/g, (sign) => escaped[sign as keyof typeof escaped]);
