import { Styles } from '@/design/styles';
import { sizedByText } from '../../inputs/sizedByText';

/** Lets a field grow with its text. */
export const growing = [
  Styles.autoGrowingTextInput,
  sizedByText,
  { paddingVertical: 12, lineHeight: 20 },
];
