/*
 * Checks that `mergeStyles` joins tables by name and by property, down into records and lists,
 * without writing to what it was given.
 */
import { mergeStyles } from './mergeStyles';

test('a later fragment refines the styles of an earlier one', () => {
  const merged = mergeStyles(
    {
      card: { padding: 10, opacity: 0.5, shadowOffset: { width: 1, height: 2 } },
      arrow: { transform: [{ rotate: '90deg' }, { scale: 2 }] },
      line: { height: 1 },
    },
    {
      card: { opacity: 1, padding: undefined, shadowOffset: { width: 0, height: 4 } },
      arrow: { transform: [{ rotate: '180deg' }] },
      title: { fontSize: 18 },
    },
  );

  // `padding: undefined` counts as not given, so 10 stays. Lists merge by position: the later
  // `rotate` replaces the one at 0, while `scale` at 1 has no counterpart and stays.
  expect(merged).toEqual({
    card: { padding: 10, opacity: 1, shadowOffset: { width: 0, height: 4 } },
    arrow: { transform: [{ rotate: '180deg' }, { scale: 2 }] },
    line: { height: 1 },
    title: { fontSize: 18 },
  });
});

test('the fragments stay as they are', () => {
  const earlier = { card: { shadowOffset: { width: 1, height: 2 } } };
  mergeStyles(earlier, { card: { shadowOffset: { width: 0, height: 4 } } });
  expect(earlier.card.shadowOffset).toEqual({ width: 1, height: 2 });
});
