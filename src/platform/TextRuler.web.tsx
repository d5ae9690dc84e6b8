import { useEffect, useEffectEvent } from 'react';
import type { TextFace, TextRulerProps } from './TextRulerProps';

/** Measures a text without showing it, and again whenever it changes. */
export function TextRuler({ text, face, width, onMeasure }: TextRulerProps) {
  const tell = useEffectEvent(onMeasure);
  const style = styleOf(face, width);

  useEffect(() => {
    let isWanted = true;
    document.fonts.ready.then(() => isWanted && tell(measure(text, style)));
    return () => {
      isWanted = false;
    };
  }, [text, style]);

  return null;
}

const styleOf = (face: TextFace, width: number) =>
  `position: absolute; visibility: hidden; white-space: pre-line; overflow-wrap: anywhere; width: ${width}px;
  font: ${face.fontSize}px/${face.lineHeight ? `${face.lineHeight}px` : 'normal'} "${face.fontFamily}";
  letter-spacing: ${face.letterSpacing ?? 0}px; text-transform: ${face.textTransform ?? 'none'}`;

function measure(text: string, style: string) {
  const element = document.createElement('div');
  element.style.cssText = style;
  element.textContent = text;
  document.body.append(element);

  const range = document.createRange();
  range.selectNodeContents(element);
  // A line may come in several pieces.
  const ends = new Map<number, number>();
  for (const { top, right } of range.getClientRects()) {
    ends.set(top, Math.max(right, ends.get(top) ?? 0));
  }
  const { left, height } = element.getBoundingClientRect();
  element.remove();
  return { width: Math.max(left, ...ends.values()) - left, height, lines: ends.size };
}
