import type { ScrollView } from 'react-native';

/** How much of a page has to be dragged for the next one to come. */
const ENOUGH = 0.15;

/** Lets a mouse turn the pages of a horizontal list as a finger does. Gives the function that ends it. */
export function dragByMouse(pages: ScrollView | null) {
  if (!pages) return () => {};
  const list: HTMLElement = pages.getScrollableNode();

  const grab = (press: MouseEvent) => {
    if (press.button !== 0) return;
    // Or the texts on the page would be selected.
    press.preventDefault();
    const start = list.scrollLeft;
    // The browser would pull the page back to its place while it is dragged.
    list.style.scrollSnapType = 'none';
    list.onscrollend = null;

    const drag = ({ clientX }: MouseEvent) => {
      list.scrollLeft = start + press.clientX - clientX;
    };
    const letGo = ({ clientX }: MouseEvent) => {
      window.removeEventListener('mousemove', drag);
      const dragged = (press.clientX - clientX) / list.clientWidth;
      const turn = Math.abs(dragged) > ENOUGH ? Math.sign(dragged) : 0;
      turnTo(start + turn * list.clientWidth);
    };
    window.addEventListener('mousemove', drag);
    window.addEventListener('mouseup', letGo, { once: true });
  };

  const turnTo = (place: number) => {
    const x = Math.max(0, Math.min(place, list.scrollWidth - list.clientWidth));
    const settle = () => {
      if (Math.abs(list.scrollLeft - x) < 1) list.style.removeProperty('scroll-snap-type');
    };
    list.onscrollend = settle;
    pages.scrollTo({ x, animated: true });
    settle();
  };

  list.addEventListener('mousedown', grab);
  return () => list.removeEventListener('mousedown', grab);
}
