import { useMinutesSecondsPicker } from '@/components/pickers/useMinutesSecondsPicker';
import { PlayerText, POPUP_THEME_ID } from '@/constants/texts';
import { AppText } from '@/design/text';
import { Format } from '@/helpers/durations';
import type { BenchmarkTimeCardModel, Timing } from '../../rules/DeckModel';
import { usePlayer, useShownSeconds } from '../../usePlayer';
import { useCardPlace, useTestIDs } from '../useCardPlace';
import { EditLink } from './EditLink';
import { ResultCard } from './ResultCard';
import { digits, ResultDisc } from './ResultDisc';

/** The wheel ends before this one. */
const MINUTES = 21;

/** How long she has held on, as it was measured or as she knows better. */
export function BenchmarkTimeCard({ card }: { card: BenchmarkTimeCardModel }) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const isNext = useCardPlace().slot === 'upNext';
  const { onEditTime } = useMinutesSecondsPicker(
    MINUTES,
    card.seconds,
    (seconds) => player.enter({ seconds }),
    POPUP_THEME_ID.BenchmarkTimeCardConfirmTime,
  );
  const edit = () => {
    onEditTime();
    player.editTime();
  };

  return (
    <ResultCard
      testID="benchmarkTimeCard"
      name={card.name}
      summary={PlayerText.RECORD_TIME}
      confirmTestID="confirmBenchmarkBtn"
    >
      <ResultDisc>
        {isNext ? (
          <RunningTime timing={card.timing} />
        ) : (
          <AppText
            testID={nameFor('timeView')}
            text={Format.timeForDisplay(card.seconds)}
            style={digits}
          />
        )}
      </ResultDisc>
      <EditLink onPress={edit} />
    </ResultCard>
  );
}

const RunningTime = ({ timing }: { timing: Timing }) => (
  <AppText text={Format.timeForDisplay(useShownSeconds(timing))} style={digits} />
);
