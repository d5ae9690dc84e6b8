import { Provider } from 'react-redux';
import { PRIMARY_THEME, ThemeContext } from '@/design/theme';
import { store } from '@/store/store';
import { FirstScreen } from './FirstScreen';

export function App() {
  return (
    <Provider store={store}>
      <ThemeContext value={PRIMARY_THEME}>
        <FirstScreen />
      </ThemeContext>
    </Provider>
  );
}
