import { ScrollView, StyleSheet, View } from 'react-native';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

type BioModalProps = {
  isVisible: boolean;
  title: string;
  description: string;
  onClose: () => void;
  /** The name of the pop-up in analytics. */
  theme: string;
};

/** What a trainer tells about herself. */
export function BioModal({ isVisible, title, description, onClose, theme }: BioModalProps) {
  return (
    <TrackingModalWrapper
      theme={theme}
      isVisible={isVisible}
      onBackdropPress={onClose}
      animationOutTiming={500}
      atFoot
    >
      <View style={styles.panel}>
        <PopupTitleHeader
          title={title}
          closeButtonColor={PrimaryColour.Midnight}
          onClosePressed={onClose}
          titleStyle={styles.title}
        />
        <ScrollView contentContainerStyle={styles.text}>
          <AppText text={description} />
        </ScrollView>
      </View>
    </TrackingModalWrapper>
  );
}

const styles = StyleSheet.create({
  panel: {
    maxHeight: '80%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  // As far from the left edge as the cross is wide, so that it stands in the middle.
  title: { paddingLeft: SPACING.M, textAlign: 'center' },
  text: { paddingHorizontal: SPACING.M, paddingBottom: SPACING.M },
});
