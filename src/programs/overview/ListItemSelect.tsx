import { memo } from 'react';
import { TextR } from '@/components/older/text';
import { ListItemTitleWithLabel } from '@/components/rows/ListItemTitleWithLabel';
import { RowFrame, type RowFrameProps } from '@/components/rows/RowFrame';
import { RowPicture } from '@/components/rows/RowPicture';
import { Checkbox } from '@/design/legacy/Checkbox';
import { Styles } from '@/design/styles';

type ListItemSelectProps = Pick<RowFrameProps, 'testID' | 'onPress' | 'disabled' | 'style'> & {
  itemImage?: { uri?: string | null } | null;
  completed?: boolean;
  /** Stands over the title. */
  itemMeta?: string | null;
  itemTitle?: string;
  /** Stands on a pill behind the title. */
  optionalText?: string;
  isSelected?: boolean;
};

/** A workout to choose from a list. */
export const ListItemSelect = memo(function ListItemSelect({
  itemImage,
  completed,
  itemMeta,
  itemTitle,
  optionalText,
  isSelected = false,
  ...props
}: ListItemSelectProps) {
  return (
    <RowFrame
      {...props}
      role="radio"
      aria-checked={isSelected}
      left={<RowPicture url={itemImage?.uri} completed={completed} />}
      right={<Checkbox value={isSelected} />}
    >
      <TextR text={itemMeta?.toUpperCase()} style={Styles.listItemSubTitle} />
      <ListItemTitleWithLabel title={itemTitle} optionalText={optionalText} />
    </RowFrame>
  );
});
