/** What exercises need. The pictures are drawn when they are asked for. */
const names = {
  dumbbells: 'Dumbbells',
  barbell: 'Barbell',
  kettlebell: 'Kettlebell',
  ball: 'Medicine ball',
  mat: 'Mat',
  bench: 'Bench',
  box: 'Step or box',
  treadmill: 'Treadmill',
} as const;
export type EquipmentName = keyof typeof names;

export const equipment = (needed: readonly EquipmentName[]) =>
  needed.map((key) => ({ key, name: names[key], image: `/media/equipment/${key}.png` }));
