/**
 * Turns a table of names and descriptions into numbered class categories, with ids that follow the
 * order of the table.
 */
const descriptions = {
  Yoga: 'Breathe, bend, and come back to yourself.',
  Barre: 'Small movements, long muscles, and a chair to hold on to.',
  Pilates: 'For the muscles that hold you up when nobody looks.',
  Cardio: 'Good songs, fast feet and red cheeks.',
  Strength: 'Bring your weights. Somebody else does the counting.',
  Mobility: 'Joints that let you reach the top shelf, and the floor.',
  Running: 'A run with company, wherever your feet are.',
};

/**
 * Yoga gets 1 and Running 7. Add new names at the end, since one in the middle would renumber
 * those after it.
 */
export const classCategories = Object.entries(descriptions).map(([name, description], place) => ({
  id: place + 1,
  name,
  description,
}));
