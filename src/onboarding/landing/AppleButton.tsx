import { StyleSheet } from 'react-native';
import { APPLE } from '@/constants/enums';
import { AUTHENTICATION_TEXT } from '@/constants/texts';
import { PrimaryColour } from '@/design/theme';
import { authWithApple } from '@/services/identity';
import { useAppSelector } from '@/store/hooks';
import { FederatedButton, type FederatedButtonLook } from './FederatedButton';
import { AppleMark } from './marks';

/** Draws nothing unless the server lets members sign in with Apple. Screens place it on iPhones only. */
export function AppleButton({ type, style, ...look }: FederatedButtonLook & { type: APPLE }) {
  const isEnabled = useAppSelector(({ maintenanceMode }) => maintenanceMode.isAppleSsoEnabled);
  if (!isEnabled) return null;
  return (
    <FederatedButton
      textColor={PrimaryColour.White}
      {...look}
      mark={AppleMark}
      label={
        type === APPLE.SIGN_UP
          ? AUTHENTICATION_TEXT.SIGN_UP_WITH_APPLE
          : AUTHENTICATION_TEXT.LOG_IN_WITH_APPLE
      }
      onPress={authWithApple}
      style={[styles.pill, style]}
    />
  );
}

const styles = StyleSheet.create({ pill: { backgroundColor: PrimaryColour.Black } });
