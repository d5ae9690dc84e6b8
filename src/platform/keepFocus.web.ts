/** Remembers which control has the focus. What it returns gives that back, unless another has it by then. */
export function keepFocus() {
  const control = document.activeElement;
  return () => {
    if (document.activeElement === document.body && control instanceof HTMLElement) {
      // What she chose may have turned the page, which would jump back to the control.
      control.focus({ preventScroll: true });
    }
  };
}
