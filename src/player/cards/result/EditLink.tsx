import { ButtonText } from '@/constants/texts';
import { AppText, WEIGHT } from '@/design/text';
import { SecondaryColour, SPACING } from '@/design/theme';

export const EditLink = ({ onPress }: { onPress: () => void }) => (
  <AppText
    text={ButtonText.EDIT}
    weight={WEIGHT.SemiBold}
    color={SecondaryColour.DarkBlue}
    underline
    onPress={onPress}
    // So a finger finds it.
    style={{ padding: SPACING.Xxs }}
  />
);
