import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSpacerStyles } from '@/components/small/getSpacerStyles';
import { Styles } from '@/design/styles';
import { AppText, H3, H4 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useTrainers } from '@/programs/state/useTrainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { setupClickAction } from '../actions/setupClickAction';
import type { ViewAll } from '../types';
import { SectionViewAllLink } from './SectionViewAllLink';

export type SectionFrame = {
  navigation: Navigation;
  /** A spacing token: the room below the section. */
  bottomMargin?: string;
  smallTitle?: boolean;
};

type SectionWrapperProps = SectionFrame & {
  title?: string | null;
  subtitle?: string | null;
  viewAll?: ViewAll | null;
  /** The content reaches from edge to edge, or has margins of its own. */
  noSideMargin?: boolean;
  children: ReactNode;
};

/** A part of a page, with its heading if it has one. */
export function SectionWrapper({
  navigation,
  bottomMargin = 'mb-l',
  smallTitle,
  title,
  subtitle,
  viewAll,
  noSideMargin,
  children,
}: SectionWrapperProps) {
  const trainers = useTrainers();
  const Title = smallTitle ? H4 : H3;
  return (
    <View style={[getSpacerStyles(bottomMargin), !noSideMargin && styles.inset]}>
      {title && (
        <View style={[styles.header, noSideMargin && styles.inset]}>
          <View style={Styles.flex}>
            <Title text={title} />
            {subtitle && <AppText text={subtitle} color={GraysColour.OriginalGray} />}
          </View>
          {viewAll?.isEnabled && (
            <SectionViewAllLink
              text={viewAll.label}
              iconFill={viewAll.labelColor || PrimaryColour.Midnight}
              onPress={setupClickAction(viewAll.clickAction, navigation, trainers)}
            />
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: SPACING.S },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    marginBottom: SPACING.Xxs,
  },
});
