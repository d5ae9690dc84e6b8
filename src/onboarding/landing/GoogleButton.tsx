import { StyleSheet } from 'react-native';
import { GOOGLE } from '@/constants/enums';
import { AUTHENTICATION_TEXT } from '@/constants/texts';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { authWithGoogle } from '@/services/identity';
import { useAppSelector } from '@/store/hooks';
import { FederatedButton, type FederatedButtonLook } from './FederatedButton';
import { GoogleMark } from './marks';

/** Draws nothing unless the server lets members sign in with Google. */
export function GoogleButton({ type, style, ...look }: FederatedButtonLook & { type: GOOGLE }) {
  const isEnabled = useAppSelector(({ maintenanceMode }) => maintenanceMode.isGoogleSsoEnabled);
  if (!isEnabled) return null;
  return (
    <FederatedButton
      textColor={PrimaryColour.Black}
      {...look}
      mark={GoogleMark}
      label={
        type === GOOGLE.SIGN_UP
          ? AUTHENTICATION_TEXT.SIGN_UP_WITH_GOOGLE
          : AUTHENTICATION_TEXT.LOG_IN_WITH_GOOGLE
      }
      onPress={authWithGoogle}
      style={[styles.pill, style]}
    />
  );
}

const styles = StyleSheet.create({
  pill: { borderWidth: 1, borderColor: GraysColour.GrayMedium, backgroundColor: 'white' },
});
