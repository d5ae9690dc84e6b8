import { useState } from 'react';
import { DeviceHeight } from '@/constants/appConstants';
import { FACE } from '@/design/text/typeScale';
import { TextRuler } from '@/platform/TextRuler';

export const TITLE_FACE = { fontFamily: FACE.Display, textTransform: 'uppercase' } as const;
const LARGEST = 75;
const STEP = 0.75;
const HIGHEST = 0.3 * DeviceHeight;

type TitleRulerProps = { text: string; width: number; onFit: (fontSize: number) => void };

/** Finds the largest letters in which a title has room, without breaking a word. Use its text as its `key`. */
export function TitleRuler({ text, width, onFit }: TitleRulerProps) {
  const [size, setSize] = useState(LARGEST);
  const [wordFits, setWordFits] = useState<number>();
  const longest = text.split(/\s+/).reduce((a, b) => (b.length > a.length ? b : a));
  const face = { ...TITLE_FACE, fontSize: size };
  const shrink = () => setSize(Math.floor(size * STEP));

  return wordFits === size ? (
    <TextRuler
      key="text"
      text={text}
      face={face}
      width={width}
      onMeasure={({ height }) => (height <= HIGHEST ? onFit(size) : shrink())}
    />
  ) : (
    <TextRuler
      key="word"
      text={longest}
      face={face}
      width={width}
      onMeasure={({ lines }) => (lines > 1 ? shrink() : setWordFits(size))}
    />
  );
}
