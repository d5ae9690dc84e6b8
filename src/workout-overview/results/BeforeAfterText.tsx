import { WorkoutsText } from '@/constants/texts';
import { WEIGHT } from '@/design/text';
import { TextPair } from './TextPair';

type BeforeAfterTextProps = { beforeText: string; afterText: string };

export const BeforeAfterText = ({ beforeText, afterText }: BeforeAfterTextProps) => (
  <>
    <TextPair left={WorkoutsText.BEFORE} right={WorkoutsText.AFTER} />
    <TextPair left={beforeText} right={afterText} weight={WEIGHT.SemiBold} />
  </>
);
