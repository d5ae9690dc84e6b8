import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { OptionsNativeModal } from '@/components/photo/OptionsNativeModal';
import { FootButton } from '@/components/small/FootButton';
import { Errors } from '@/constants/texts';
import { AppText, H2 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { errorReports } from '@/platform/errorReports';
import { type Photo, readGalleryPermission, savePhoto, sizeOfPicture } from '@/platform/photos';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { CollageHalf } from './CollageHalf';
import { PROGRESS_PHOTO } from './progressPhoto';
import { useProgressPhotoSheet } from './useProgressPhotoSheet';

type Half = 'first' | 'second';

/** Two photos side by side, which become one. */
export function CollageScreen({ navigation }: ScreenProps<'Collage'>) {
  const [photos, setPhotos] = useState<Partial<Record<Half, Photo>>>({});
  const [chosenHalf, setChosenHalf] = useState<Half>('first');
  const [isMaking, setMaking] = useState(false);
  const frame = useRef<ViewCaptureHandle>(null);
  const { openSheet, sheet } = useProgressPhotoSheet({
    onChosen: (photo) => setPhotos((held) => ({ ...held, [chosenHalf]: photo })),
  });

  useEffect(() => {
    errorReports.leaveBreadcrumb('Collage Active', {});
    errorReports.leaveBreadcrumb('Checking for photo permission', {});
    readGalleryPermission().then((response) =>
      errorReports.leaveBreadcrumb('Photo permission', { response }),
    );
  }, []);

  const choose = (half: Half) => () => {
    errorReports.leaveBreadcrumb('Showing collage image picker', {});
    setChosenHalf(half);
    openSheet();
  };

  const goOn = async () => {
    errorReports.leaveBreadcrumb('Capturing collage from viewshot', {});
    setMaking(true);
    const photo = await makePhoto(frame.current).catch(() => null);
    setMaking(false);
    if (!photo) return alert(Errors.ERROR, Errors.GENERIC);
    const { image, filename, type } = photo;
    navigation.navigate('LogProgress', { image, filename, type, collage: true });
  };

  return (
    <Screen
      navigation={navigation}
      title="Edit Progress Photo"
      style={styles.page}
      foot={<FootButton label="Continue" busy={isMaking} onPress={goOn} />}
      over={<OptionsNativeModal {...sheet} />}
    >
      <H2 text="Progress Picture Collage" style={styles.title} />
      <AppText
        text="Add two pictures of your progress here, a collage or a before and after - completely up to you!"
        color={GraysColour.OriginalGray}
      />
      <ViewCapture ref={frame} style={styles.frame}>
        <CollageHalf label="Left photo" photo={photos.first} onChoose={choose('first')} />
        <CollageHalf label="Right photo" photo={photos.second} onChoose={choose('second')} />
      </ViewCapture>
    </Screen>
  );
}

async function makePhoto(frame: ViewCaptureHandle | null) {
  if (!frame) return null;
  const address = await frame.capture();
  const picture = { address, name: 'collage.jpg', type: 'image/jpeg' };
  return savePhoto({ ...picture, ...(await sizeOfPicture(address)) }, { within: PROGRESS_PHOTO });
}

const styles = StyleSheet.create({
  page: { gap: SPACING.Xxs, paddingHorizontal: SPACING.S },
  title: { marginTop: SPACING.Xs },
  // On a short phone it shows less of the photos.
  frame: { flexDirection: 'row', flexShrink: 1, overflow: 'hidden' },
});
