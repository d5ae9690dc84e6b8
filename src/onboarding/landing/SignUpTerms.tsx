import { LandingText } from '@/constants/texts/landingText';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { openExternal } from '@/platform/openExternal';
import { useRemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';

/** What a visitor agrees to by signing up, with links to read it. */
export function SignUpTerms() {
  const settings = useRemoteAppSettings();
  const opens = (address?: string) => () => {
    if (address) openExternal(address);
  };
  return (
    <AppText
      fontSize="Xs"
      color={GraysColour.OriginalGray}
      textAlign="center"
      style={{ marginHorizontal: -SPACING.Xs }}
    >
      {`${LandingText.TERMS_INTRO} `}
      <AppText text={LandingText.TERMS} underline onPress={opens(settings?.termsUrl)} />
      {' & '}
      <AppText text={LandingText.PRIVACY} underline onPress={opens(settings?.privacyUrl)} />
    </AppText>
  );
}
