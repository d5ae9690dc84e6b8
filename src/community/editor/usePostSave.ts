/*
 * Takes a form from check to farewell: it refuses an incomplete one with an alert, sends the rest
 * through `savePost`, tells her the outcome and counts the success. `isSaving` is true only while
 * the requests run, so that the caller can show its button as busy.
 */
import { useState } from 'react';
import { ButtonText, Errors, ForumEditorText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import { useAppDispatch } from '@/store/hooks';
import { complaintAbout, type PostForm } from '../rules/postForm';
import type { ForumPost, ForumTag } from '../state/ForumPost';
import { savePost } from './savePost';

/** Saves a new post, or what she has changed in `edited`. `onSaved` comes once she has read that it worked. */
export function usePostSave(edited: ForumPost | undefined, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const [isSaving, setSaving] = useState(false);

  const save = async (form: PostForm, tag?: ForumTag) => {
    const complaint = complaintAbout(form, edited);
    // Stops before anything is sent. The check of the tag also narrows its type to a number for
    // `savePost`.
    if (complaint || !form.tag) return alert('', complaint);

    setSaving(true);
    const outcome = await dispatch(savePost(form, form.tag, edited));
    setSaving(false);
    if (outcome === 'refused') return alert(Errors.ERROR, Errors.GENERIC);

    const success = edited ? ForumEditorText.UPDATED : ForumEditorText.CREATED;
    // A post that lost only its picture counts as saved: she gets another message, but `onSaved`
    // and the tracking follow all the same.
    const message = outcome === 'saved' ? success : ForumEditorText.PICTURE_FAILED;
    const button = { text: ButtonText.OK, onPress: onSaved };
    // `onSaved` hangs on the OK button alone. If the alert could be dismissed in another way, she
    // would stay on the form with a post already sent.
    alert('', message, [button], { cancelable: false });

    if (edited) Analytics.track('Updated Forum Post');
    else countNewPost(form, tag);
  };

  return { isSaving, save };
}

function countNewPost({ content }: PostForm, tag?: ForumTag) {
  Analytics.track('Created Forum Post', { Tag: tag });
  Analytics.increment('Total Posts Created', 1);
  // Splits at each whitespace character, so `Good morning all` adds 3.
  Analytics.increment('Total Forum Word Count', content.split(/\s/).length);
  messagingService.logCustomEvent('Created Forum Post', {});
  messagingService.incrementAttribute('Active Forum Post Count', 1);
}
