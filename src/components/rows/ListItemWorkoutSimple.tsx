import { Styles } from '@/design/styles';
import { AppText } from '../older/text';
import { RowFrame } from './RowFrame';
import { RowPicture } from './RowPicture';

/** The name of a workout beside a picture that stands for any. */
export const ListItemWorkoutSimple = ({ itemTitle }: { itemTitle?: string }) => (
  <RowFrame left={<RowPicture />}>
    <AppText text={itemTitle} semiBold style={Styles.listItemTitleSmall} />
  </RowFrame>
);
