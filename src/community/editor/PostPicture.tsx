import { StyleSheet, View } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';
import { InflatableImage } from '../thread/InflatableImage';

type PostPictureProps = { image: string; isTall: boolean; onRemove: () => void };

/** The picture of a post while she writes it. */
export const PostPicture = ({ image, isTall, onRemove }: PostPictureProps) => (
  <View style={styles.place}>
    <InflatableImage
      image={image}
      style={isTall ? Styles.createForumPostImagePortrait : Styles.createForumPostImage}
    />
    <Touchable aria-label="Remove photo" hitSlop={12} onPress={onRemove} style={styles.remove}>
      <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.Xs} />
    </Touchable>
  </View>
);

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
