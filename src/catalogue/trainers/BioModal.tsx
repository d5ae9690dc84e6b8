import { ScrollView, StyleSheet, View } from 'react-native';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { useFootRoom } from '@/shell/screen/TabBarRoom';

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
  const footRoom = useFootRoom();
  return (
    <TrackingModalWrapper
      theme={theme}
      isVisible={isVisible}
      onBackdropPress={onClose}
      animationOutTiming={500}
      style={styles.place}
    >
      <View style={[styles.panel, { paddingBottom: footRoom }]}>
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
  place: { justifyContent: 'flex-end', margin: 0 },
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
