/** Adds lines to a native file, after the first place that has the anchor. */
exports.insertAfter = (text, anchor, addition) => {
  if (text.includes(addition)) return text;
  if (!text.includes(anchor)) throw new Error(`The native project has no "${anchor.trim()}"`);
  return text.replace(anchor, () => anchor + addition);
};
