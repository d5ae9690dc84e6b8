import { type ComponentType, useState } from 'react';
import { WORKOUT_TAB_V2_SECTION_TYPE as SectionType } from '@/constants/contentModel';
import { present } from '@/helpers/lists';
import { lookUp } from '@/helpers/lookUp';
import { isIos } from '@/platform/os';
import { getPlannedChallenges } from '@/programs/api/guideChallenges';
import { useTrainers } from '@/programs/state/useTrainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { AppDispatch } from '@/store/store';
import { convertBrazeSectionsToNormalSections } from '../cards/convertBrazeSectionsToNormalSections';
import { useContentCards } from '../cards/useContentCards';
import { ContentItemsSection } from '../items/ContentItemsSection';
import type { ContentSection } from '../types';
import { ProgramsSection } from './ProgramsSection';
import { ReferralCta } from './ReferralCta';
import { type SectionFrame, SectionWrapper } from './SectionWrapper';
import { SingleItemBlockSection } from './SingleItemBlockSection';
import { TrainersSection } from './TrainersSection';
import { VideoBlockSection } from './VideoBlockSection';

type SectionViewProps = {
  section: ContentSection;
  frame: SectionFrame;
  fromSearchScreen?: boolean;
  loadGuideChallenges: () => Promise<unknown>;
};

const titled = ({ title, subtitle, viewAll }: ContentSection) => ({
  title,
  subtitle,
  viewAll,
  noSideMargin: true,
});

/** A section of any other type is not drawn. */
const VIEWS: Partial<Record<string, ComponentType<SectionViewProps>>> = {
  [SectionType.ReferAFriend]: ({ section, frame }) => (
    <SectionWrapper {...frame}>
      <ReferralCta
        navigation={frame.navigation}
        label={section.title}
        buttonLabel={section.buttonLabel}
        buttonBgColor={section.buttonBgColor}
        bgColor={section.bgColor}
      />
    </SectionWrapper>
  ),
  [SectionType.SingleItemBlock]: ({ section, frame }) => (
    <SectionWrapper {...frame}>
      <SingleItemBlockSection section={section} navigation={frame.navigation} />
    </SectionWrapper>
  ),
  [SectionType.VideoBlock]: isIos ? VideoBlockSection : undefined,
  [SectionType.Trainers]: ({ section, frame }) => (
    <SectionWrapper {...frame} {...titled(section)}>
      <TrainersSection section={section} navigation={frame.navigation} />
    </SectionWrapper>
  ),
  [SectionType.Programs]: ({ section, frame }) => (
    <SectionWrapper {...frame} {...titled(section)}>
      <ProgramsSection section={section} navigation={frame.navigation} />
    </SectionWrapper>
  ),
  [SectionType.ContentItems]: ({ section, frame, ...items }) => (
    <SectionWrapper {...frame} {...titled(section)}>
      <ContentItemsSection section={section} navigation={frame.navigation} {...items} />
    </SectionWrapper>
  ),
};

type SectionsContentProps = {
  sections?: readonly ContentSection[] | null;
  navigation: Navigation;
  fromSearchScreen?: boolean;
  /** A spacing token: the room below each section. */
  customBottomMarginSelector?: string;
  smallTitle?: boolean;
};

/** The parts of a page that editors compose. Content cards can fill places among them. */
export function SectionsContent({
  sections,
  navigation,
  fromSearchScreen,
  customBottomMarginSelector,
  smallTitle,
}: SectionsContentProps) {
  const { contentCardData } = useContentCards();
  const trainers = useTrainers();
  const loadGuideChallenges = useGuideChallengesOnce();
  const sent = present(sections);
  const shown = contentCardData
    ? convertBrazeSectionsToNormalSections(sent, contentCardData, trainers)
    : sent;

  const frame = { navigation, bottomMargin: customBottomMarginSelector, smallTitle };
  return shown.map((section, place) => {
    const View = section?.isEnabled ? lookUp(VIEWS, section.type) : undefined;
    return section && View ? (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: those of content cards have no id
        key={`${place}_${section.id}`}
        section={section}
        frame={frame}
        fromSearchScreen={fromSearchScreen}
        loadGuideChallenges={loadGuideChallenges}
      />
    ) : null;
  });
}

/** Many items may want the guide challenges. Half a second after the first of them asks, they are fetched for all. */
function useGuideChallengesOnce() {
  const dispatch = useAppDispatch();
  const [load] = useState(() => loadOnce(dispatch));
  return load;
}

function loadOnce(dispatch: AppDispatch) {
  let request: Promise<void> | undefined;
  const send = async () => {
    await new Promise<void>((resolve) => setTimeout(resolve, 500));
    const [failure] = await dispatch(getPlannedChallenges());
    // Then an item that comes later may try again.
    if (failure) request = undefined;
  };
  return () => {
    request ??= send();
    return request;
  };
}
