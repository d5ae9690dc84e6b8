import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { Constants } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { GuideText } from '@/constants/texts';
import { H3 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { fetchEquipment } from '../api/guides';
import { ProgramCard, type ProgramCardItem } from '../cards/ProgramCard';
import type { Guide } from '../types';
import { ProgramEquipmentHorizontal } from './ProgramEquipmentHorizontal';

type ProgramIntroductionProps = {
  navigation: Navigation;
  program: ProgramCardItem & { data: Guide };
  /** Before the equipment. */
  children?: ReactNode;
};

/** What the page of a program tells: its picture with a video, what it is about, and what she needs for it. */
export function ProgramIntroduction({ navigation, program, children }: ProgramIntroductionProps) {
  const { data: guide } = program;
  const equipment = useFetched(fetchEquipment, guide.id);
  const playPreview = () =>
    navigation.navigate(NavigationScreens.GUIDE_VIDEO_TUTORIAL, {
      isNotTutorial: true,
      controls: true,
      guide: { video_tutorial: guide.video_preview_url },
    });

  return (
    <>
      <ProgramCard item={program} onVideoPreviewClick={playPreview} />
      <CollapsibleText
        text={guide.description ?? ''}
        limit={Constants.collapsableTextLimit}
        noHtmlContent
      />
      {children}
      <View style={styles.equipment}>
        <H3 text={GuideText.EQUIPMENT_REQUIRED} />
        <ProgramEquipmentHorizontal
          equipment={equipment.data ?? []}
          isFetching={equipment.isLoading}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  equipment: {
    gap: SPACING.Xxs,
    paddingTop: SPACING.S,
    borderTopWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
});
