import { createContext, use } from 'react';
import type { PersonalBestEntry } from '../api/personalBests';

type PersonalBestsValue = {
  /** The form is open. */
  isModalOpen: boolean;
  togglePersonalBestModal: (isOpen: boolean) => void;
  /** The one that she changes; without it she adds one. */
  selectedPersonalBest?: PersonalBestEntry;
  selectPersonalBest: (entry?: PersonalBestEntry) => void;
};

export const PersonalBestsContext = createContext<PersonalBestsValue>({
  isModalOpen: false,
  togglePersonalBestModal: () => {},
  selectPersonalBest: () => {},
});

export const usePersonalBests = () => use(PersonalBestsContext);
