import { format } from 'date-fns/format';
import { CharCircleSmall } from '@/components/chips/CharCircleSmall';
import { ChoiceRow } from './ChoiceRow';
import type { StartDayState } from './useProgramStartDaySelector';

type StartDaySelectorProps = StartDayState & { title: string; isVisible?: boolean };

export const StartDaySelector = ({
  weekDates,
  startDay,
  onDayPressed,
  title,
  isVisible,
}: StartDaySelectorProps) =>
  isVisible && (
    <ChoiceRow title={title} noBorder>
      {weekDates.map((date) => {
        const name = format(date, 'EEEEEE');
        return (
          <CharCircleSmall
            key={name}
            testID={name}
            aria-label={format(date, 'EEEE')}
            char={name.charAt(0)}
            isSelected={date === startDay}
            onPress={() => onDayPressed(date)}
          />
        );
      })}
    </ChoiceRow>
  );
