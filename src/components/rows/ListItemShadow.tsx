import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';
import { ListItem, type ListItemProps } from './ListItem';

type ListItemShadowProps = ListItemProps & {
  containerStyle?: StyleProp<ViewStyle>;
  /** Take the place of the row. */
  children?: ReactNode;
};

/** A row on a white card. */
export const ListItemShadow = ({ containerStyle, children, ...props }: ListItemShadowProps) => (
  <View style={[styles.card, containerStyle]}>
    {children ? (
      <Touchable role="link" onPress={() => props.onPress?.()}>
        {children}
      </Touchable>
    ) : (
      <ListItem {...props} />
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...Styles.shadowBlackDark,
    borderRadius: 10,
    paddingHorizontal: 15,
    backgroundColor: PrimaryColour.White,
  },
});
