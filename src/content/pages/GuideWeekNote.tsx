import { useEffect } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, WorkoutsText } from '@/constants/texts';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { findGuideNote, type GuideNote } from '../api/guideNote';
import { GenericWebViewScreen } from './GenericWebViewScreen';
import { nextHowTo, notePage } from './notePage';
import { PageButton } from './PageButton';

export type GuideWeekNoteParams = {
  /** Fetched by the other values when it is missing. */
  note?: GuideNote;
  /** For pages without a picture. */
  headerImage?: string | null;
  /** Of the note's own page: the name of the workout. */
  title?: string | null;
  weekNumber?: number;
  /** Of the program. */
  workoutId?: number;
  difficulty?: string;
  /** The place of the how-to page that is shown; without it the note's own page is. */
  orderPosition?: number;
};

const findNote = async (
  isGiven: boolean,
  ...week: [id?: number, difficulty?: string, weekNumber?: number]
) => (isGiven ? ([null, { data: null }] as const) : findGuideNote(...week));

/** What the trainer writes on a week of her program, then how to do what is in it, page by page. */
export function GuideWeekNote({ navigation, route: { params } }: ScreenProps<'GuideWeekNote'>) {
  const { workoutId, difficulty, weekNumber, orderPosition } = params;
  const fetched = useFetched(
    findNote,
    params.note !== undefined,
    workoutId,
    difficulty,
    weekNumber,
  );
  const note = params.note ?? fetched.data ?? undefined;

  const { failure, reload } = fetched;
  useEffect(() => {
    if (failure) {
      Analytics.track('Failed fetching guide note', { deepLink: true }, false, true, false);
    }
  }, [failure]);
  if (failure) return <UnloadedScreen navigation={navigation} failure={failure} reload={reload} />;

  const { header, body } = notePage(note, params);
  const next = nextHowTo(note, orderPosition);
  const goOn = () =>
    next === null
      ? navigation.navigate(NavigationScreens.DASHBOARD)
      : navigation.push(NavigationScreens.GUIDE_WEEK_NOTE, { ...params, orderPosition: next });

  return (
    <GenericWebViewScreen
      navigation={navigation}
      header={{ ...header, alternativeImage: AlternativeImageType.REST_DAY, height: 250 }}
      body={body}
    >
      {next !== undefined && (
        <PageButton
          testID="guideNoteButton"
          label={next === null ? WorkoutsText.BACK_TO_DASHBOARD : ButtonText.NEXT}
          onPress={goOn}
        />
      )}
    </GenericWebViewScreen>
  );
}
