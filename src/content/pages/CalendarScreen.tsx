/*
 * Fetches one calendar page by the id in its route and lists its weeks under a transparent bar.
 * The colour of the page decides the ink, and that one ink goes to the bar, the status signs and
 * each CalendarWeek. Until there is a page, UnloadedScreen stands in and offers the reload. Views
 * and failed fetches are reported from effects, apart from the drawing.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { inkOn } from '@/design/inkOn';
import { PrimaryColour, SPACING } from '@/design/theme';
import { present } from '@/helpers/lists';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { getCalendarScreen } from '../api/getCalendarScreen';
import { CalendarWeek } from './CalendarWeek';

export type CalendarScreenParams = { screenId: string };

/** Some weeks, and what each of their days brings. */
export function CalendarScreen({ navigation, route }: ScreenProps<'CalendarScreen'>) {
  const { screenId } = route.params;
  const { data: page, failure, reload } = useFetched(required(getCalendarScreen), screenId);

  const name = page?.name;
  // Hangs on the name and not on the page, so a reload that brings the same name is not reported
  // twice. A page without a name is not reported.
  useEffect(() => {
    if (name) Analytics.track(`${name} Viewed`, {}, true, false);
  }, [name]);
  useEffect(() => {
    if (failure) Analytics.track('Failed fetching calendar screen', { screenId });
  }, [failure, screenId]);

  // Must stay below the effects, since hooks have to run in the same order on every render.
  if (!page) return <UnloadedScreen navigation={navigation} failure={failure} reload={reload} />;
  // White ink goes with light status signs, and any other ink with dark ones, so both stay
  // readable on the same background.
  const ink = inkOn(page.color);
  return (
    <Screen
      navigation={navigation}
      background={page.color ?? undefined}
      signs={ink === PrimaryColour.White ? 'light-content' : 'dark-content'}
      scroll={{ showsVerticalScrollIndicator: false }}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={name}
          color={ink}
          transparent
          canGoBack
          circleBack
          hideBackText
        />
      }
      style={styles.page}
    >
      {present(page.weeks).map((week, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: weeks have no id, and stay in their places.
        <CalendarWeek key={index} weekItem={week} index={index} ink={ink} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: SPACING.Xs } });
