import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useState } from 'react';
import { type Navigation, screenNavigation } from './screenNavigation';

/** The navigation of the screen that a component stands on. */
export function useScreenNavigation(): Navigation {
  const own = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const [navigation] = useState(() => screenNavigation(own, key));
  return navigation;
}
