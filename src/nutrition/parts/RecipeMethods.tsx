import { AppText, FONT_SIZE } from '@/design/text';
import { MethodStepFrame } from './MethodStepFrame';

/** How a recipe is made, to read. The editor has fields for it. */
export const RecipeMethods = ({ methods }: { methods?: readonly string[] | null }) =>
  methods?.map((text, order) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place.
    <MethodStepFrame key={order} order={order}>
      <AppText text={text} fontSize={FONT_SIZE.M} />
    </MethodStepFrame>
  ));
