/*
 * Runs the whole path of a photo, from choosing it to viewing it. A button per rule stores that
 * rule and opens the selector; the selector's answer goes with the rule to choosePhoto, and the
 * result feeds the caption, the plain image, the pan and zoom picture and the full viewer.
 * PhotoFrameHost is mounted once beside them, inside the same gesture root.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureViewer } from '@/components/images/PictureViewer';
import { CameraOptionsSelector } from '@/components/photo/CameraOptionsSelector';
import { choosePhoto, type PhotoRule } from '@/components/photo/choosePhoto';
import { PanZoomPicture } from '@/components/photo/PanZoomPicture';
import { PhotoFrameHost } from '@/components/photo/PhotoFrameHost';
import { DeviceWidth } from '@/constants/appConstants';
import { Button } from '@/design/buttons';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { GestureRoot } from '@/platform/GestureRoot';
import type { Photo } from '@/platform/photos';

/**
 * Each key serves as button label and React key, so names must stay distinct. Recipe crops to the
 * device width by 250, Avatar to a round 500 by 500, and Post has no crop, just a 1000 by 1000
 * bound.
 */
const RULES: Record<string, PhotoRule> = {
  Recipe: { crop: { width: DeviceWidth, height: 250 }, within: { width: 800, height: 900 } },
  Avatar: {
    crop: { width: 500, height: 500, round: true },
    within: { width: 500, height: 500 },
  },
  Post: { within: { width: 1000, height: 1000 } },
};

export function Page() {
  // Holds a rule's name, but the selector tests just for undefined: any name opens it, and
  // onDismiss clears it.
  const [asking, setAsking] = useState<string>();
  const [photo, setPhoto] = useState<Photo | null>(null);
  const [isWhole, setWhole] = useState(false);
  // Kept apart from asking, so the rule survives when the selector is dismissed before the photo
  // has been picked.
  const [rule, setRule] = useState<PhotoRule>({});
  // A null result replaces the earlier photo, which removes the caption, both pictures and the
  // View button.
  const choose = async (from: 'camera' | 'gallery') => setPhoto(await choosePhoto(from, rule));

  return (
    <GestureRoot>
      <View style={styles.page}>
        {Object.entries(RULES).map(([name, ownRule]) => (
          <Button
            key={name}
            label={name}
            onPress={() => {
              setAsking(name);
              setRule(ownRule);
            }}
          />
        ))}
        {photo && (
          <>
            <AppText text={`${photo.filename} ${photo.width} × ${photo.height}`} />
            <Image source={photo.image} contentFit="contain" style={styles.photo} />
            <Button label="View" onPress={() => setWhole(true)} />
            <PanZoomPicture
              address={photo.image}
              rule={{
                window: { width: 160, height: 200 },
                picture: { width: photo.width / 2, height: photo.height / 2 },
                minScale: 0.1,
                maxScale: 5,
              }}
            />
          </>
        )}
        <PictureViewer
          isVisible={isWhole}
          url={photo?.image}
          footer={<AppText text="72.5kg" color={PrimaryColour.White} />}
          onClose={() => setWhole(false)}
        />
        <CameraOptionsSelector
          isVisible={asking !== undefined}
          theme="Gallery"
          onDismiss={() => setAsking(undefined)}
          onTakePhoto={() => choose('camera')}
          onGallery={() => choose('gallery')}
        />
        <PhotoFrameHost />
      </View>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.S, padding: SPACING.S },
  photo: { height: 200 },
});
