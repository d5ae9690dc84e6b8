/** Two fingers need no help. */
export const byWheel = (_zoom: (factor: number, focus: { x: number; y: number }) => void) => ({});
