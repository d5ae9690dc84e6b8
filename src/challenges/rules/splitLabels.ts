/** The words of a text in their order. What stands as %{…}% is one label. */
export const splitLabels = (text: string) =>
  text.split(/%\{(.*?)\}%/).flatMap((part, place) => {
    const isLabel = place % 2 === 1;
    const words = isLabel ? [part] : part.split(/\s+/);
    return words.filter(Boolean).map((word) => ({ word, isLabel }));
  });
