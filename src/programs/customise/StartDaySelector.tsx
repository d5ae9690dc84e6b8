import { format } from 'date-fns/format';
import { StyleSheet } from 'react-native';
import { CharCircleSmall } from './CharCircleSmall';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
import type { StartDayState } from './useProgramStartDaySelector';

type StartDaySelectorProps = StartDayState & ChoiceRowProps & { isVisible?: boolean };

export const StartDaySelector = ({
  weekDates,
  startDay,
  onDayPressed,
  isVisible,
  ...row
}: StartDaySelectorProps) =>
  isVisible && (
    <ChoiceRow {...row} noBorder>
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
            style={styles.day}
          />
        );
      })}
    </ChoiceRow>
  );

// A week stands in one line, also on the narrowest phones.
const styles = StyleSheet.create({ day: { marginRight: 2 } });
