/*
 * Draws the bar for writing: the chosen picture, the line that names whom she answers, and the
 * field with its buttons. The text lives in the `comments` slice; typing goes out through
 * `onWrite` and shows once the store holds it. The picture and the reply target come from the
 * parent and change through its callbacks. `useAttachment` gives both the action that opens the
 * photo sheet and the props of that sheet, which must therefore be rendered here too.
 */
import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet, type TextInput, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { Input } from '@/components/inputs';
import { OptionsNativeModal } from '@/components/photo/OptionsNativeModal';
import { ThreadText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { Picture } from '@/services/api/sendForm';
import { useAppSelector } from '@/store/hooks';
import { useAttachment } from './useAttachment';

type AddCommentInputProps = {
  /**
   * Reaches the text field itself, so that the parent can focus it.
   */
  inputRef: Ref<TextInput>;
  /** The name of the member whom the next comment answers, if any; empty for one without a name. */
  replyingTo?: string;
  onStopReplying: () => void;
  picture?: Picture;
  /**
   * Called without a picture, it removes the chosen one.
   */
  onPictureChange: (picture?: Picture) => void;
  /**
   * While true, a spinner stands in place of Send, so the same text can't be sent by a second
   * press. The field stays open for writing.
   */
  isSending: boolean;
  onWrite: (text: string) => void;
  /**
   * Gets the text as she typed it, with spaces at its ends.
   */
  onPostComment: (text: string) => void;
};

/** Where she writes a comment or a reply, at the foot of a thread. */
export function AddCommentInput({
  inputRef,
  replyingTo,
  onStopReplying,
  picture,
  onPictureChange,
  isSending,
  onWrite,
  onPostComment,
}: AddCommentInputProps) {
  // The fallback keeps the field controlled and gives `trim` a string when the store has no text.
  const text = useAppSelector(({ comments }) => comments.commentText) ?? '';
  const { addPicture, sheet } = useAttachment(onPictureChange);
  // Spaces and line breaks alone count as empty, so `' \n'` keeps Send disabled. A picture without
  // text can't be sent either.
  const isEmpty = text.trim() === '';

  // `replyingTo` is compared with undefined because an empty name is still a reply: a plain truth
  // test would hide the line and with it the button to stop replying.
  return (
    <View style={[styles.bar, Styles.shadowBlackDark]}>
      {picture && (
        <View style={styles.picture}>
          <AdvancedImage
            url={picture.image}
            width={THUMBNAIL.width}
            height={THUMBNAIL.height}
            style={THUMBNAIL}
          />
          <IconButton
            aria-label="Remove photo"
            icon={ICON_TYPE.CloseIcon}
            onPress={() => onPictureChange()}
          />
        </View>
      )}
      {replyingTo !== undefined && (
        <View style={styles.line}>
          <AppText
            text={ThreadText.replyingTo(replyingTo)}
            fontSize={FONT_SIZE.S}
            style={styles.name}
          />
          <IconButton
            aria-label="Stop replying"
            icon={ICON_TYPE.CloseIcon}
            onPress={onStopReplying}
          />
        </View>
      )}
      <View style={styles.row}>
        <IconButton aria-label="Add photo" icon={ICON_TYPE.TakePicture} onPress={addPicture} />
        <View style={styles.field}>
          <Input
            ref={inputRef}
            multiline
            maxLength={4000}
            placeholder={ThreadText.ADD_COMMENT}
            value={text}
            onChangeText={onWrite}
            containerStyle={styles.frame}
            style={styles.text}
          />
        </View>
        {isSending ? (
          <ActivityIndicator color={PrimaryColour.Midnight} style={styles.button} />
        ) : (
          <IconButton
            aria-label="Send"
            icon={ICON_TYPE.Send}
            disabled={isEmpty}
            onPress={() => onPostComment(text)}
          />
        )}
      </View>
      <OptionsNativeModal {...sheet} />
    </View>
  );
}

/**
 * Takes what `Touchable` takes, except the content and style that are set here. Callers pass an
 * `aria-label`, as an icon has no text to read out.
 */
type IconButtonProps = Omit<TouchableProps, 'children' | 'style'> & { icon: ICON_TYPE };

/**
 * The close icon is drawn smaller, but its button keeps the same 44 by 44 to press.
 */
const IconButton = ({ icon, ...props }: IconButtonProps) => (
  <Touchable {...props} style={[styles.button, props.disabled && styles.disabled]}>
    <SvgIcons type={icon} size={icon === ICON_TYPE.CloseIcon ? ICON_SIZE.Xs : ICON_SIZE.M} />
  </Touchable>
);

/**
 * Serves as the size and as the style of the picture, so the two can't differ.
 */
const THUMBNAIL = { width: 100, height: 120, borderRadius: 10 };

/**
 * The field stops growing at 140: five lines take 5 × 20 + 22 = 122, a sixth would need 142.
 * `flex-end` in the row keeps the buttons at the bottom as it grows.
 */
const styles = StyleSheet.create({
  bar: { gap: SPACING.Xxxs, padding: SPACING.Xxxs, backgroundColor: PrimaryColour.White },
  picture: { flexDirection: 'row', paddingLeft: SPACING.Xxs },
  line: { flexDirection: 'row', alignItems: 'center', paddingLeft: SPACING.Xxs },
  name: { flexShrink: 1, minWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.Xxxxs },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  field: { flex: 1 },
  frame: { borderRadius: 22 },
  // One line of text is as high as the buttons beside it.
  text: { maxHeight: 140, paddingVertical: 11, lineHeight: 20 },
});
