import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { regex } from '@/constants/regex';
import { Errors, ThreadText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import { useAppDispatch } from '@/store/hooks';
import type { AppDispatch, RootState } from '@/store/store';
import { commentOnForumPost } from '../api/comments';
import type { Picture } from '../api/sendForm';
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
) {
  const dispatch = useAppDispatch();
  const input = useRef<TextInput>(null);
  const [answered, setAnswered] = useState<Answered>();
  const [picture, setPicture] = useState<Picture>();
  const [isSending, setSending] = useState(false);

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

    setAnswered(undefined);
    setPicture(undefined);
    const event = answered ? 'Reply On Post Comment' : 'Comment On Forum Post';
    track(event);
    messagingService.logCustomEvent(event, {});
    if (answered) onReplied(answered.parentCommentId, response.data);
  };

  return {
    bar: {
      inputRef: input,
      replyingTo: answered?.name,
      onStopReplying: () => setAnswered(undefined),
      picture,
      onPictureChange: setPicture,
      isSending,
      onPostComment: send,
    },
    replyTo: ({ id, user }: ForumComment, parentCommentId: number) => {
      input.current?.focus();
      track('Reply To Comment Initiated');
      const name = formatForumUsername(user?.username);
      dispatch(mention(name));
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

/** Puts a name behind what she has typed, in place of the one before. */
const mention = (name: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  const others = getState().comments.commentText?.replace(regex.tagUserName, '') ?? '';
  dispatch(commentsPropChanged('commentText', `${others}@${name} `));
};
