import { type ComponentType, useState } from 'react';
import {
  CONTENT_LIST_ITEM_TYPE as Kind,
  WORKOUT_TAB_V2_SECTION_TYPE as SectionType,
} from '@/constants/contentModel';
import { present } from '@/helpers/lists';
import { lookUp } from '@/helpers/lookUp';
import { isIos } from '@/platform/os';
import { getPlannedChallenges } from '@/programs/api/guideChallenges';
import { getGuides } from '@/programs/api/guides';
import { useLoadedTrainers } from '@/programs/useLoadedTrainers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { AppDispatch } from '@/store/store';
import { convertBrazeSectionsToNormalSections } from '../cards/convertBrazeSectionsToNormalSections';
import { useContentCards } from '../cards/useContentCards';
import { ContentItemsSection } from '../items/ContentItemsSection';
import type { LoadList } from '../items/useNamedRecord';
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
  loadList: LoadList;
};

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
  [SectionType.Trainers]: TrainersSection,
  [SectionType.Programs]: ProgramsSection,
  [SectionType.ContentItems]: ContentItemsSection,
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
  const { trainers } = useLoadedTrainers();
  const loadList = useListsOnce();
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
        loadList={loadList}
      />
    ) : null;
  });
}

/** Many items may want the programs or the guide challenges. Half a second after the first asks, they are fetched for all. */
function useListsOnce() {
  const dispatch = useAppDispatch();
  const [load] = useState(() => loadOnce(dispatch));
  return load;
}

function loadOnce(dispatch: AppDispatch): LoadList {
  const requests = new Map<Kind, ReturnType<LoadList>>();
  const send = async (kind: Kind) => {
    await new Promise<void>((resolve) => setTimeout(resolve, 500));
    const isGuide = kind === Kind.Guide;
    const result = await (isGuide ? dispatch(getGuides()) : dispatch(getPlannedChallenges()));
    // Then whoever asks later may try again.
    if (result[0]) requests.delete(kind);
    return result;
  };
  return (kind) => {
    const request = requests.get(kind) ?? send(kind);
    requests.set(kind, request);
    return request;
  };
}
