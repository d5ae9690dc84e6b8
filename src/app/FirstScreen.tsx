import { Text, View } from 'react-native';
import { settings } from '@/constants/settings';

export function FirstScreen() {
  return (
    <View>
      <Text>{settings.APP_NAME}</Text>
    </View>
  );
}
