import type { CountdownCardModel } from '../../rules/DeckModel';
import { GroupCountdown } from './GroupCountdown';
import { InitialCountDown } from './InitialCountDown';

export const CountdownCard = ({ card }: { card: CountdownCardModel }) =>
  card.isFirst ? <InitialCountDown card={card} /> : <GroupCountdown card={card} />;
