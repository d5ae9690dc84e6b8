import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

type ActivitySectionProps = {
  title: string;
  actionTitle?: string;
  actionCallback?: () => void;
  children?: ReactNode;
};

export const ActivitySection = ({
  title,
  actionTitle,
  actionCallback,
  children,
}: ActivitySectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <H3 text={title} />
      {actionTitle && (
        <Touchable hitSlop={12} onPress={actionCallback} style={styles.action}>
          <AppText text={actionTitle} />
          <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.Xs} fill={PrimaryColour.Midnight} />
        </Touchable>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: SPACING.Xxs },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  action: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
});
