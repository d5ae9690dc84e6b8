import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { loadFonts } from '@/design/fonts';
import { registerApp } from '@/platform/registerApp';
// metro.config.js puts the page that was asked for in the place of this one.
import { Page } from './pages/text';

loadFonts();

registerApp(() => (
  <SafeAreaProvider>
    <ScrollView testID="gallery" style={{ backgroundColor: 'white' }}>
      <Page />
    </ScrollView>
  </SafeAreaProvider>
));
