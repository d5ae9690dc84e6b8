import { useEffect, useState } from 'react';

type DelayProps = {
  /** Milliseconds. */
  delay?: number;
  children: [React.ReactNode, React.ReactNode];
};

/** Shows its first child, and after a while its second. */
export function Delay({ delay = 500, children }: DelayProps) {
  const [length] = useState(delay);
  const [isOver, setOver] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setOver(true), length);
    return () => clearTimeout(timer);
  }, [length]);

  return children[isOver ? 1 : 0];
}
