import { Alert } from 'react-native';

/** Shows a message or a question to the member. */
export const alert = Alert.alert;
