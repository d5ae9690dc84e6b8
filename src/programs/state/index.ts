import { guidesReducer } from './guides';
import { peopleReducer } from './people';
import { userGuideReducer } from './userGuide';

export const programsSlices = {
  guides: guidesReducer,
  userGuide: userGuideReducer,
  people: peopleReducer,
};
