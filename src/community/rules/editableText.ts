import { type Run, readHtml } from '@/design/legacy/html/readHtml';

/** A stored text as its author wrote it: mentions as "@name", a blank line between paragraphs, no markup. */
export const editableText = (content: string) =>
  readHtml(content)
    .flatMap((block) => (block.kind === 'text' ? [block.runs.map(written).join('')] : []))
    .join('\n\n');

const written = ({ tag, text }: Run) => (tag === 'taguser' ? `@${text}` : text);

/** Whether a stored text is what a member has written. A server may keep its blanks in another way. */
export const isWritten = (content: string, text: string) =>
  words(editableText(content)) === words(text);

const words = (text: string) => text.trim().replace(/\s+/g, ' ');
