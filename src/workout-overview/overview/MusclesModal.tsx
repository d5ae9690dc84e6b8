import { StyleSheet, View } from 'react-native';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { HollowTagButton } from '@/components/small/HollowTagButton';
import { ButtonText, OverviewText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { pallette, Styles } from '@/design/styles';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';

type MusclesModalProps = {
  isVisible: boolean;
  primaryMuscles: readonly string[];
  secondaryMuscles: readonly string[];
  onClose: () => void;
};

/** The muscles that a workout uses. */
export const MusclesModal = ({
  isVisible,
  primaryMuscles,
  secondaryMuscles,
  onClose,
}: MusclesModalProps) => (
  <TrackingModalWrapper
    theme={OverviewText.MUSCLES_USED}
    isVisible={isVisible}
    onBackdropPress={onClose}
    backdropColor={pallette.brandNavyOpacityMedium}
    backdropOpacity={1}
  >
    <View style={[Styles.lightbox, styles.box]}>
      <Muscles title={OverviewText.PRIMARY_MUSCLES} names={primaryMuscles} />
      <Muscles title={OverviewText.SECONDARY_MUSCLES} names={secondaryMuscles} />
      <Button label={ButtonText.BACK} size={BUTTON_SIZE.Large} onPress={onClose} />
    </View>
  </TrackingModalWrapper>
);

const Muscles = ({ title, names }: { title: string; names: readonly string[] }) =>
  names.length > 0 && (
    <>
      <H3 text={title} textAlign="center" />
      <View style={styles.tags}>
        {names.map((name) => (
          <HollowTagButton key={name} tagText={name} />
        ))}
      </View>
    </>
  );

const styles = StyleSheet.create({
  box: { alignSelf: 'center', gap: SPACING.Xs, padding: SPACING.S },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: SPACING.Xxxs },
});
