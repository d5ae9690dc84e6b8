import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { CalendarDayActive, Milestone } from '@/components/small/dayCells';
import { HollowTagButton } from '@/components/small/HollowTagButton';
import { LoadingInterstitial } from '@/components/small/LoadingInterstitial';
import { LoadingModal } from '@/components/small/LoadingModal';
import { SwipeableRow } from '@/components/small/SwipeableRow';
import { Button, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { AppText, H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { GreenTickIcon } from '@/nutrition/parts/GreenTickIcon';
import { ShareImageFooter } from '@/workout-overview/complete/ShareImageFooter';

const description =
  'Six weeks for a strong back and steady legs. You train three times a week, with dumbbells or with what you find at home, and every second Sunday you measure how far you have come. ';
const html = `<p>Slow on the way down, <b>fast</b> on the way up.</p><p>${description.repeat(2)}</p>`;
const week = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

export function Page() {
  const [tag, setTag] = useState('Legs');
  const [isLoading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 2000);
  };
  return (
    <GestureHandlerRootView style={styles.page}>
      <H3>CollapsibleText</H3>
      <CollapsibleText text={description} limit={150} noHtmlContent />
      <CollapsibleText text={html} />
      <H3>Days</H3>
      <View style={styles.row}>
        {week.map((name, index) => {
          const Day = index === 2 ? CalendarDayActive : Milestone;
          const state = index === 0 ? 'disabled' : 'today';
          return <Day key={name} name={name} day={12 + index} showDay {...{ state }} />;
        })}
        <Milestone day={1} outlineColor="" colorTheme="CHALLENGE" />
      </View>
      <H3>Tags</H3>
      <View style={styles.row}>
        {['Legs', 'Arms', 'Core'].map((text) => (
          <HollowTagButton key={text} tagText={text} selected={text === tag} onPress={setTag} />
        ))}
        <GreenTickIcon />
      </View>
      <H3>SwipeableRow</H3>
      {[true, false].map((hasActions) => (
        <SwipeableRow
          key={`${hasActions}`}
          hasActions={hasActions}
          renderItem={() => (
            <View style={styles.item}>
              <AppText text={hasActions ? 'Draw me to the left' : 'I stay where I am'} />
            </View>
          )}
          renderActionItems={() => (
            <ButtonIconCircle
              icon={ICON_TYPE.Delete}
              iconSize={ICON_SIZE.S}
              backgroundColor="transparent"
              onPress={load}
            />
          )}
        />
      ))}
      <Button label="LoadingModal" onPress={load} />
      <LoadingModal isVisible={isLoading} />
      <ShareImageFooter style={{ backgroundColor: PrimaryColour.Midnight }} />
      <View style={{ height: 300 }}>
        <LoadingInterstitial route={{ params: { text: 'Your plan is being made' } }} />
      </View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  page: { padding: SPACING.Xs, gap: SPACING.Xs },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  item: { padding: SPACING.Xs, backgroundColor: PrimaryColour.White },
});
