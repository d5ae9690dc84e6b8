/*
 * Shows a member's picture in a circle, with initials as the fallback, and optionally a button to
 * replace it. The editable form wraps the plain one: it opens the selector, has the photo cropped,
 * uploads it and shows a spinner in place of the picture meanwhile. The picture itself comes from
 * the profile data, so the editable form passes nothing but the size down. A failed upload is
 * tracked and told to the member, after which the old state is shown again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { CameraOptionsSelector } from '@/components/photo/CameraOptionsSelector';
import { choosePhoto } from '@/components/photo/choosePhoto';
import { RoundIconButton } from '@/components/rows/RoundIconButton';
import { ICON_TYPE } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { extractNameInitials } from '@/helpers/texts';
import type { PhotoSource } from '@/platform/photos';
import { Analytics } from '@/services/analytics/Analytics';
import type { Picture as Upload } from '@/services/api/sendForm';
import { updateProfilePicture } from '@/services/profile/profile';
import { useProfileData } from '@/services/profile/useProfileData';
import { useAppDispatch } from '@/store/hooks';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';

type ProfileAvatarProps = {
  size?: 'large';
  /** Lets her choose another picture. */
  editable?: boolean;
};

/** The member's picture, or her initials. */
export function ProfileAvatar({ size, editable }: ProfileAvatarProps) {
  // Side of the square in layout units, which `circle` turns into a round shape. Without a `size`
  // it is 100.
  const side = size === 'large' ? 126 : 100;
  return editable ? <EditableAvatar side={side} /> : <Picture side={side} />;
}

/** In pixels. */
const PICTURE = { width: 500, height: 500 };

/** She hears when the server refuses. */
const changePicture = (picture: Upload) => (dispatch: AppDispatch) =>
  dispatch(updateProfilePicture(picture)).catch((error) => {
    // The failure is handled here and not thrown on, so the promise resolves and `choose` can go
    // on to take the spinner away.
    Analytics.trackError('Profile Pic Update Error', error);
    const text = 'Unable to update the image. Please contact support or try again later.';
    dispatch(tellFailure(text, ''));
  });

function EditableAvatar({ side }: { side: number }) {
  const dispatch = useAppDispatch();
  const [isChoosing, setChoosing] = useState(false);
  const [isUploading, setUploading] = useState(false);

  // Runs from the choice of a source to the end of the upload. `isUploading` covers the upload
  // alone, not the time spent choosing or cropping.
  const choose = async (from: PhotoSource) => {
    const photo = await choosePhoto(from, { crop: { ...PICTURE, round: true }, within: PICTURE });
    // Without a photo nothing is sent and the avatar stays as it was.
    if (!photo) return;
    // Counted before the upload, so conversions whose upload then fails are included.
    if (photo.wasHeic) Analytics.increment('High Efficiency Image Conversion', 1);
    setUploading(true);
    await dispatch(changePicture(photo));
    setUploading(false);
  };

  return (
    <View>
      {isUploading ? (
        <View style={[circle(side), styles.framed]}>
          <LoadingSpinner />
        </View>
      ) : (
        <Picture side={side} />
      )}
      <Touchable
        aria-label="Change photo"
        disabled={isUploading}
        hitSlop={12}
        onPress={() => setChoosing(true)}
        style={styles.change}
      >
        <RoundIconButton iconType={ICON_TYPE.TakePicture} />
      </Touchable>
      <CameraOptionsSelector
        isVisible={isChoosing}
        title="Add Profile Image"
        theme="Profile Avatar"
        onDismiss={() => setChoosing(false)}
        onTakePhoto={() => choose('camera')}
        onGallery={() => choose('gallery')}
      />
    </View>
  );
}

/**
 * Is unmounted while the spinner shows, so after an upload it starts with a fresh `missing` and
 * tries the address again.
 */
function Picture({ side }: { side: number }) {
  const { profile_image, first_name, last_name } = useProfileData();
  // Holds the address that failed rather than a flag. When the profile gets another address the
  // two differ, and the new picture is tried without any reset.
  const [missing, setMissing] = useState<string>();
  if (profile_image?.startsWith('http') && profile_image !== missing) {
    return (
      <AdvancedImage
        url={profile_image}
        width={side}
        height={side}
        style={circle(side)}
        onError={() => setMissing(profile_image)}
      />
    );
  }
  // Reached when there is no picture, when its address doesn't start with "http", or when loading
  // it failed.
  return (
    <View style={[circle(side), styles.framed]}>
      <AppText
        text={extractNameInitials(first_name, last_name)}
        fontSize={FONT_SIZE.H1}
        weight={WEIGHT.Bold}
        color={PrimaryColour.ActiveBlue}
      />
    </View>
  );
}

/**
 * Half the side as radius makes the square a circle: 126 gives 63.
 */
const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });

const styles = StyleSheet.create({
  framed: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: PrimaryColour.ActiveBlue,
  },
  change: { position: 'absolute', right: 0, bottom: 0 },
});
