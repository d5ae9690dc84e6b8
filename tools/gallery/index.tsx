import { registerRootComponent } from 'expo';
import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { loadFonts } from '@/design/fonts';
// metro.config.js puts the page that was asked for in the place of this one.
import { Page } from './pages/text';

loadFonts();

registerRootComponent(() => (
  <SafeAreaProvider>
    <ScrollView testID="gallery" style={{ backgroundColor: 'white' }}>
      <Page />
    </ScrollView>
  </SafeAreaProvider>
));
