import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ChevronRightIcon } from '@/components/icons';
import { AppText } from '@/components/older/text';
import { RowFrame, type RowFrameProps } from '@/components/rows/RowFrame';
import { pallette, Styles } from '@/design/styles';
import { GraysColour } from '@/design/theme';

type ListItemMenuProps = Pick<RowFrameProps, 'testID' | 'onPress' | 'disabled' | 'style'> & {
  itemTitle: string;
  /** Such as the present choice. */
  itemRight?: ReactNode;
};

/** A way from a menu to a page of it. */
export const ListItemMenu = ({ itemTitle, itemRight, style, ...props }: ListItemMenuProps) => (
  <RowFrame
    activeOpacity={0.5}
    {...props}
    style={[styles.line, style]}
    right={
      <>
        {itemRight}
        <ChevronRightIcon height={12} fill={pallette.brandGrey} />
      </>
    }
  >
    <AppText text={itemTitle} thin style={[Styles.listItemTitleSmall, Styles.textGrey]} />
  </RowFrame>
);

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
});
