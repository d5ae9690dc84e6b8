import { AppText } from '@/components/older/text';
import { RowFrame } from '@/components/rows/RowFrame';
import { RowPicture } from '@/components/rows/RowPicture';
import { Styles } from '@/design/styles';

/** The name of a workout beside a picture that stands for any. */
export const ListItemWorkoutSimple = ({ itemTitle }: { itemTitle?: string }) => (
  <RowFrame left={<RowPicture />}>
    <AppText text={itemTitle} semiBold style={Styles.listItemTitleSmall} />
  </RowFrame>
);
