import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useFetched } from '@/components/hooks/useFetched';
import { Tabs } from '@/components/older/Tabs';
import { FONT_SIZE, ZaravovadiText } from '@/design/text';
import { SPACING } from '@/design/theme';
import { within } from '@/helpers/within';
import type { AppDispatch, RootState } from '@/store/store';
import { fetchHistoryRequest } from '@/workout/api/exerciseHistory';
import { ExerciseHistoryList } from '@/workout/history/ExerciseHistoryList';
import { weightTrackerTabs } from '@/workout/history/weightTrackerTabs';
import { inTurn } from '@/workout/sync/inTurn';
import type { WeightTrackerCardModel } from '../../rules/DeckModel';
import { AboveKeyboard } from '../CardFields';
import { CardFrame } from '../CardFrame';
import { WeightTracker } from './WeightTracker';

/** What she lifts now, and what she lifted before. */
export function WeightTrackerCard({ card }: { card: WeightTrackerCardModel }) {
  const { exercise, isHistoryOnly, isOffline } = card;
  const [index, setIndex] = useState(0);
  const [visit, setVisit] = useState(0);
  const history = useFreshHistory(exercise.id, visit);
  const routes = weightTrackerTabs({ hideTracker: isHistoryOnly });

  const show = (shown: number) => {
    setIndex(shown);
    if (routes[shown]?.key === 'History' && !isOffline) setVisit(visit + 1);
  };

  return (
    <CardFrame testID="weightTrackerCard" isScrolled>
      <AboveKeyboard>
        <ZaravovadiText
          text={exercise.name}
          fontSize={FONT_SIZE.H4}
          textAlign="center"
          uppercase
          numberOfLines={2}
          accessibilityRole="header"
          style={styles.name}
        />
        <Tabs
          navigationState={{ index, routes }}
          onIndexChange={show}
          renderScene={({ key }) =>
            key === 'History' ? (
              <ExerciseHistoryList exerciseId={exercise.id} loading={history} />
            ) : (
              <WeightTracker card={card} />
            )
          }
        />
      </AboveKeyboard>
    </CardFrame>
  );
}

/** Then the history comes as the server has it. In milliseconds. */
const LONGEST_WAIT = 3000;

/**
 * Loads the history each time that she turns to it, behind what is on its way to the server, so that it is in it.
 */
function useFreshHistory(exerciseId: number, visit: number) {
  const store = useStore<RootState>();
  const dispatch = store.dispatch as AppDispatch;
  return useFetched(
    async (id: number, isWanted: number) => {
      if (!isWanted) return [null, { data: null }] as const;
      await within(
        LONGEST_WAIT,
        inTurn({ dispatch, getState: store.getState }, async () => {}),
      );
      return dispatch(fetchHistoryRequest(id));
    },
    exerciseId,
    visit,
  );
}

const styles = StyleSheet.create({ name: { marginTop: SPACING.Xs, marginHorizontal: SPACING.S } });
