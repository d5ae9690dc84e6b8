/*
 * Draws the rows of the recipe form, with the text on the left and a minus at the right end. Both
 * exported rows build on one shared row and differ only in what they put before the minus.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { MinusCircleIcon } from '@/components/icons';
import { TextInputUnderline } from '@/components/older/inputs';
import { AppText } from '@/components/older/text';
import { RowFrame } from '@/components/rows/RowFrame';
import { pallette, Styles } from '@/design/styles';

/**
 * `children` stand to the left of the minus. A step passes none, so there the minus stands alone.
 */
type EditRowProps = { itemTitle: string; children?: ReactNode };

const EditRow = ({ itemTitle, children }: EditRowProps) => (
  <RowFrame
    right={
      <>
        {children}
        <MinusCircleIcon fill={pallette.errorColor} />
      </>
    }
  >
    <AppText text={itemTitle} style={[Styles.listItemTitleSmall, Styles.textGrey]} />
  </RowFrame>
);

/** An ingredient of a recipe that is being written. */
export const ListItemEditIngredient = ({ itemTitle }: { itemTitle: string }) => (
  <EditRow itemTitle={itemTitle}>
    <View style={{ width: 70 }}>
      <TextInputUnderline placeholder="250g" />
    </View>
  </EditRow>
);

/** A step of a recipe that is being written. */
export const ListItemEditMethod = ({ itemTitle }: { itemTitle: string }) => (
  <EditRow itemTitle={itemTitle} />
);
