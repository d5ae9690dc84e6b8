import { AppText, type AppTextProps } from '@/design/text';
import { fillPlaceholders, type PlaceholderData } from './fillPlaceholders';

type DataAppTextProps = Omit<AppTextProps, 'text' | 'children'> & {
  text: string;
  /** A value for each "[name]" in the text. */
  data: PlaceholderData;
};

export const DataAppText = ({ text, data, ...props }: DataAppTextProps) => (
  <AppText {...props} text={fillPlaceholders(text, data)} />
);
