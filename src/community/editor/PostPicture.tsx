/*
 * Shows the picture with a remove button on its corner, in a portrait or a landscape frame. The
 * frame follows the size given by the parent or, without one, the size that the image reports when
 * it has loaded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';
import type { Size } from '@/platform/photos';
import { InflatableImage } from '../thread/InflatableImage';

type PostPictureProps = {
  image: string;
  /** Of a picture that she has just chosen. That of a stored one shows once it is there. */
  size?: Size;
  /**
   * Only reports the press; the parent must drop the image itself.
   */
  onRemove: () => void;
};

/** The picture of a post while she writes it. */
export function PostPicture({ image, size, onRemove }: PostPictureProps) {
  const [stored, setStored] = useState<Size>();
  // A given size wins over a loaded one. Until either is known, 1 by 1 stands in, which picks the
  // landscape frame, as does any square. A picture of 300 by 400 gets the portrait one.
  const { width, height } = size ?? stored ?? { width: 1, height: 1 };
  return (
    <View style={styles.place}>
      <InflatableImage
        image={image}
        onLoad={({ source }) => setStored(source)}
        style={height > width ? Styles.createForumPostImagePortrait : Styles.createForumPostImage}
      />
      <Touchable aria-label="Remove photo" hitSlop={12} onPress={onRemove} style={styles.remove}>
        <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.Xs} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center' },
  remove: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: PrimaryColour.White,
  },
});
