import { StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { loadFonts } from '@/design/fonts';
import { PRIMARY_THEME, ThemeContext } from '@/design/theme';
import { store } from '@/store/store';
import { FirstScreen } from './FirstScreen';

loadFonts();

export function App() {
  return (
    <Provider store={store}>
      <ThemeContext value={PRIMARY_THEME}>
        <SafeAreaProvider>
          <StatusBar barStyle="light-content" backgroundColor="transparent" translucent />
          <FirstScreen />
        </SafeAreaProvider>
      </ThemeContext>
    </Provider>
  );
}
