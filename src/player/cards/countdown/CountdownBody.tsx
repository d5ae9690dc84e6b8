import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/design/Touchable';
import { AppText, BetterTimes, FONT_SIZE, H3, ZaravovadiText } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { em } from '@/helpers/em';
import type { CountdownCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { TITLE_FACE, TitleRuler } from './TitleRuler';

type CountdownBodyProps = {
  card: CountdownCardModel;
  /** For the title. */
  width: number;
  count: { testID?: string; size: number; color: string };
  greeting: string;
  name: { size?: FONT_SIZE; color: string };
};

/** What is counted in, the number, and a word before it begins. */
export function CountdownBody({ card, width, count, greeting, name }: CountdownBodyProps) {
  const player = usePlayer();
  const [fontSize, setFontSize] = useState<number>();
  return (
    <View style={styles.body}>
      <TitleRuler key={card.title} text={card.title} width={width} onFit={setFontSize} />
      <AppText
        text={card.title}
        color={PrimaryColour.White}
        textAlign="center"
        accessibilityRole="header"
        style={[TITLE_FACE, { maxWidth: width }, fontSize ? { fontSize } : styles.unseen]}
      />
      <Touchable testID={count.testID} disabled={!card.canTap} onPress={player.finishCountdown}>
        <AppText
          text={card.count}
          color={count.color}
          textAlign="center"
          style={[TITLE_FACE, { fontSize: count.size }]}
        />
      </Touchable>
      {card.instructions ? (
        <H3
          text={card.instructions}
          color={PrimaryColour.White}
          textAlign="center"
          style={styles.instructions}
        />
      ) : (
        <>
          <BetterTimes
            text={greeting}
            color={PrimaryColour.FireOrange}
            fontSize={FONT_SIZE.Mh1}
            style={styles.greeting}
          />
          <ZaravovadiText
            text={card.firstName}
            uppercase
            color={name.color}
            fontSize={name.size}
            textAlign="center"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  unseen: { opacity: 0 },
  instructions: { marginTop: em(2), marginHorizontal: em(2) },
  // It overlaps the name.
  greeting: { zIndex: 1, marginBottom: -15 },
});
