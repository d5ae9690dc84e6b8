const swallow = (click: MouseEvent) => click.stopPropagation();

/** A browser takes the end of a drag for a press on what lies under the mouse. Call this when the drag ends. */
export function swallowPress() {
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}
