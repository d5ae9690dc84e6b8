import { CheckboxTickIcon } from '@/components/icons';
import { SecondaryColour } from '@/design/theme';

/** Marks what the app's own people have checked. */
export const GreenTickIcon = () => (
  <CheckboxTickIcon width={12} height={12} fill={SecondaryColour.Green} />
);
