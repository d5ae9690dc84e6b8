/*
 * Opens a sheet of options from a button and prints which option was taken. One state value
 * controls the sheet, the other records the choice, and the sheet's callbacks write to them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptionsNativeModal } from '@/components/photo/OptionsNativeModal';
import { Button } from '@/design/buttons';
import { AppText } from '@/design/text';
import { SPACING } from '@/design/theme';

/** An address that ends in `#platform=ios` shows the sheet as on an iPhone. */
export function Page() {
  // Only onDismiss sets this back to false; the option handlers leave it alone and rely on the
  // sheet to report its closing.
  const [isOpen, setOpen] = useState(false);
  // Empty until an option is pressed, then 'camera' or 'gallery'. Dismissing the sheet does not
  // clear it.
  const [chosen, setChosen] = useState('');

  return (
    <View style={styles.screen}>
      <Button label="Options of the phone" onPress={() => setOpen(true)} />
      <AppText testID="chosen" text={chosen} />
      <OptionsNativeModal
        isVisible={isOpen}
        title="Add Post Attachment"
        theme="Gallery"
        onDismiss={() => setOpen(false)}
        buttons={[
          { title: 'Take Photo...', onPress: () => setChosen('camera') },
          { title: 'Choose From Gallery...', onPress: () => setChosen('gallery') },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { height: 844, padding: SPACING.M, gap: SPACING.Xs } });
