import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { regex } from '@/constants/regex';
import { Errors, ThreadText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import type { Picture } from '@/services/api/sendForm';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppDispatch, RootState } from '@/store/store';
import { commentOnForumPost } from '../api/comments';
import { checkForumContent, formatForumUsername } from '../rules/forumTexts';
import { commentsPropChanged, type ForumComment } from '../state/comments';
import type { TrackPostEvent } from './usePostEvents';

/** What the next comment replies to. */
type Answered = { commentId: number; parentCommentId: number; name: string };

/** What she is about to say, apart from the text, which the bar itself reads: so a letter draws nothing else. */
export function useCommentComposer(
  postId: number,
  track: TrackPostEvent,
  onReplied: (parentCommentId: number, reply: ForumComment) => void,
  onCommented: () => void,
) {
  const dispatch = useAppDispatch();
  const input = useRef<TextInput>(null);
  const [answered, setAnswered] = useState<Answered>();
  const [picture, setPicture] = useState<Picture>();
  const [isSending, setSending] = useState(false);

  // The store has the text of the thread on top. One that comes back there brings its own again.
  const draft = useRef<string | null>(null);
  const isOpen = useAppSelector(({ comments }) => comments.postId === postId);
  useEffect(() => {
    if (isOpen) dispatch(showText(postId, draft.current));
  }, [dispatch, isOpen, postId]);
  const write = (text: string | null) => {
    draft.current = text;
    dispatch(showText(postId, text));
  };

  const send = async (text: string) => {
    const { errMsg } = checkForumContent(text);
    if (errMsg) return alert(errMsg);

    setSending(true);
    const [error, response] = await dispatch(
      commentOnForumPost(postId, { text, picture, answers: answered }),
    );
    setSending(false);
    if (error?.status === HTTP_STATUS_CODE_NOT_FOUND) return alert('', ThreadText.COMMENT_FAILED);
    if (error) return alert(Errors.ERROR, Errors.GENERIC);

    // She may have begun the next one.
    if (draft.current === text) write(null);
    setAnswered((latest) => (latest === answered ? undefined : latest));
    setPicture((latest) => (latest === picture ? undefined : latest));
    const event = answered ? 'Reply On Post Comment' : 'Comment On Forum Post';
    track(event);
    messagingService.logCustomEvent(event, {});
    if (answered) onReplied(answered.parentCommentId, response.data);
    else onCommented();
  };

  return {
    bar: {
      inputRef: input,
      replyingTo: answered?.name,
      onStopReplying: () => setAnswered(undefined),
      picture,
      onPictureChange: setPicture,
      isSending,
      onWrite: write,
      onPostComment: send,
    },
    replyTo: ({ id, user }: ForumComment, parentCommentId: number) => {
      input.current?.focus();
      track('Reply To Comment Initiated');
      const name = formatForumUsername(user?.username);
      // In place of the name before.
      const others = draft.current?.replace(regex.tagUserName, '') ?? '';
      write(name ? `${others}@${name} ` : others);
      setAnswered({ commentId: id, parentCommentId, name });
    },
    /** Nothing can reply to a comment that she has deleted, nor to what stood below it. */
    forget: (commentId: number) =>
      setAnswered((latest) =>
        latest?.commentId === commentId || latest?.parentCommentId === commentId
          ? undefined
          : latest,
      ),
  };
}

/** Another thread may be on top by now. */
const showText =
  (postId: number, text: string | null) => (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().comments.postId === postId) dispatch(commentsPropChanged('commentText', text));
  };
