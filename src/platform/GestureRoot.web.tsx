/** A browser recognises gestures anywhere. */
export const GestureRoot = ({ children }: { children: React.ReactNode }) => children;
