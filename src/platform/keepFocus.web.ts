/** Remembers which control has the focus. What it returns gives that back, unless another has it by then. */
export function keepFocus() {
  const control = document.activeElement;
  return () => {
    if (document.activeElement === document.body && control instanceof HTMLElement) control.focus();
  };
}
