/*
 * Holds what is typed, tagged and attached in one `form` state, which starts empty or from the
 * post being edited. The tags are loaded on mount, and the chosen one decides what the main button
 * does: a tag with a web link opens that page in a modal, any other hands the form to
 * `usePostSave`. That hook does the checking, sending and alerts, and the screen pops itself once
 * the hook reports success. The tag in use is derived at render and joins the form only when it is
 * saved.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Input, TruncatedTextInput } from '@/components/inputs';
import { OptionsNativeModal } from '@/components/photo/OptionsNativeModal';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { CommunityText, Errors, ForumEditorText, ThreadText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { AppText, FONT_SIZE, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { Photo } from '@/platform/photos';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { TagList } from '../forum/TagList';
import { formOf, getCreateForumButtonText, type PostForm } from '../rules/postForm';
import type { ForumPost } from '../state/ForumPost';
import { useAttachment } from '../thread/useAttachment';
import { useForumTags } from '../useForumTags';
import { ForumSupportModal } from './ForumSupportModal';
import { PostPicture } from './PostPicture';
import { usePostSave } from './usePostSave';

export type CommunityCreateThreadParams =
  | {
      /** `post` is to be changed. */
      editPost?: boolean;
      post?: ForumPost;
    }
  | undefined;

/**
 * `picture` has three states: `undefined` means untouched, so a stored picture stays; `null` means
 * removed; a photo means newly chosen. Mixing up the first two would drop or keep a stored picture
 * against her will.
 */
type Entered = PostForm & { picture?: Photo | null };

/** Where a member writes a post for the forum. */
export function CommunityCreateThread({ navigation, route }: ScreenProps<'CommunityCreateThread'>) {
  // `post` counts only together with `editPost`. Without the flag the screen starts a new post,
  // even if a post was passed.
  const edited = route.params?.editPost ? route.params.post : undefined;
  const [form, setForm] = useState<Entered>(edited ? formOf(edited) : { title: '', content: '' });
  // Merges into the latest state, not the one of this render, so a photo that arrives late does
  // not wipe out what was typed while it was being chosen.
  const change = (changes: Partial<Entered>) => setForm((latest) => ({ ...latest, ...changes }));

  const { forumTags, isLoading, load } = useForumTags();
  // Stays false until the first load has ended. Until then the panel below shows loading, also in
  // a render where `isLoading` is not true yet; otherwise the error would show before anything had
  // failed.
  const [hasAskedForTags, setAskedForTags] = useState(false);
  // Lets the effect call the current `load` without naming it as a dependency, so the tags are
  // asked for on mount and not again whenever `load` changes.
  const loadTags = useEffectEvent(load);
  useEffect(() => {
    loadTags().then(() => setAskedForTags(true));
  }, []);
  // Without a choice the first tag counts: with tags 3 and 7 and no `form.tag`, it is 3. While no
  // tags are there it stays undefined for a new post, and `save` then stops at an alert.
  const tagId = form.tag ?? forumTags[0]?.id;
  const tag = forumTags.find(({ id }) => id === tagId);
  // A post that stands keeps its tag, also when that has become a link.
  const link = !edited && tag?.web_link_url ? tag : undefined;

  const [isPageOpen, setPageOpen] = useState(false);
  const { addPicture, sheet } = useAttachment((picture) => change({ picture }));
  // Compares with `undefined` on purpose: `??` would treat a removed picture (`null`) like an
  // untouched one and show the stored file again.
  const image = form.picture === undefined ? edited?.attachments[0]?.file : form.picture?.image;
  const removePicture = () => {
    // Has to come before the state change, because it animates only the next layout.
    LayoutAnimation.configureNext(shrinking);
    change({ picture: null });
  };
  const { isSaving, save } = usePostSave(edited, () => navigation.pop());

  return (
    <Screen
      navigation={navigation}
      title={ThreadText.THREAD}
      hideBackText
      scroll
      style={styles.page}
    >
      <H2 text={ForumEditorText.START_DISCUSSION} />
      <View>
        <Input
          maxLength={60}
          placeholder={CommunityText.POST_TITLE}
          value={form.title}
          onChangeText={(title) => change({ title })}
          style={styles.title}
        />
      </View>
      <TruncatedTextInput
        multiline
        numberOfLines={5}
        placeholder={CommunityText.START_WRITING}
        value={form.content}
        onChangeText={(content) => change({ content })}
      />
      {image && (
        <PostPicture image={image} size={form.picture ?? undefined} onRemove={removePicture} />
      )}
      <AppText text={ForumEditorText.SELECT_TAG} fontSize={FONT_SIZE.M} />
      {forumTags.length > 0 ? (
        <TagList
          boxed
          forumTags={forumTags}
          includeTagsWithURL={!edited}
          selectedForumTags={tagId ? [tagId] : []}
          onTagPressed={({ id }) => change({ tag: id })}
        />
      ) : (
        <LoadingErrorPanel
          loading={isLoading || !hasAskedForTags}
          errorMsg={Errors.GENERIC}
          onReload={load}
        />
      )}
      <View style={styles.foot}>
        <ButtonIconCircle
          aria-label="Add photo"
          icon={ICON_TYPE.TakePicture}
          iconSize={ICON_SIZE.S}
          size={BUTTON_SIZE.Large}
          backgroundColor={PrimaryColour.Midnight}
          onPress={addPicture}
        />
        <View style={styles.send}>
          <Button
            label={getCreateForumButtonText(!!edited, link)}
            size={BUTTON_SIZE.Large}
            busy={isSaving}
            onPress={() => (link ? setPageOpen(true) : save({ ...form, tag: tagId }, tag))}
          />
        </View>
      </View>
      <OptionsNativeModal {...sheet} />
      <ForumSupportModal
        tagWithURL={link}
        isVisible={isPageOpen}
        onClose={() => setPageOpen(false)}
      />
    </Screen>
  );
}

const { Types, Properties } = LayoutAnimation;
/**
 * Used only when a picture is removed, long after the module has run, so it may stand below the
 * component. `delete` squeezes the picture vertically while `update` moves the rest up, both
 * within 300 ms.
 */
const shrinking = {
  duration: 300,
  update: { type: Types.easeOut },
  delete: { type: Types.easeOut, property: Properties.scaleY },
};

const styles = StyleSheet.create({
  page: { gap: SPACING.S, padding: SPACING.S },
  // In line with the text below.
  title: { paddingHorizontal: 10 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  send: { flex: 1 },
});
