import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { GenericWebView } from '@/components/small/GenericWebView';
import { ContentItemKeys } from '@/constants/enums';
import { CDDescriptions, CDHeaders } from '@/constants/playerConstants';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText } from '@/design/text';
import { SPACING } from '@/design/theme';
import { getContentDataForKeyByName } from '@/helpers/contentData';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { useAppSelector } from '@/store/hooks';
import { fetchRpeDescription } from '../../api/fetchRpeDescription';
import type { RpeCardModel } from '../../rules/DeckModel';
import { CardFrame } from '../CardFrame';
import { ExerciseCardTitle } from '../ExerciseCardTitle';

/** Explains the number beside an exercise that tells how hard it should feel. */
export function RpeInfoCard({ card }: { card: RpeCardModel }) {
  const { data: explained, isLoading } = useFetched(explain, card.rpeType);
  useEffect(() => Analytics.track(analyticsEvent.RPE_SCREEN_VIEWED), []);

  return (
    <CardFrame isScrolled>
      {isLoading ? <LoadingSpinner /> : explained ? <Explained {...explained} /> : <InGeneral />}
    </CardFrame>
  );
}

async function explain(type: string | null) {
  const explained = type ? await fetchRpeDescription(type) : undefined;
  if (!explained) {
    Analytics.track('Failed fetching rpe description', {}, false, true, false);
  }
  return [null, { data: explained }] as const;
}

function Explained({ title, description }: { title: string; description: string }) {
  const [height, setHeight] = useState(0);
  return (
    <ScrollView contentContainerStyle={styles.scrolled}>
      <ExerciseCardTitle title={title} style={styles.title} />
      <View style={{ height }}>
        <GenericWebView html={description} setWebViewHeight={setHeight} />
      </View>
    </ScrollView>
  );
}

/** What the app knows without asking. */
function InGeneral() {
  const contentData = useAppSelector(({ general }) => general.contentData);
  const textOf = (key: ContentItemKeys, name: string) =>
    getContentDataForKeyByName(key, name, contentData)?.value ?? '';
  return (
    <ScrollView contentContainerStyle={styles.scrolled}>
      <ExerciseCardTitle
        title={textOf(ContentItemKeys.HEADER, CDHeaders.RPE_HEADER)}
        style={styles.title}
      />
      <AppText text={textOf(ContentItemKeys.DESCRIPTION, CDDescriptions.RPE_DESCRIPTION)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SPACING.Xxxs },
  scrolled: { paddingTop: SPACING.Xxs, paddingHorizontal: SPACING.S, paddingBottom: SPACING.S },
});
