import type { ForumPost } from '../state/ForumPost';
import { complaintAbout, type PostForm } from './postForm';

const post = {
  title: 'Squats',
  content: '<p>Ask <TagUser>tola</TagUser></p>',
  tag: 1,
  attachments: [{ id: 5, file: '/media/squat.jpg' }],
} as ForumPost;
const form: PostForm = { title: 'Squats', content: 'Ask @tola', tag: 1 };
const picture = { image: 'file:///squat.jpg', filename: 'squat.jpg', type: 'image/jpeg' };

test.each<[string, PostForm, ForumPost | undefined, string | undefined]>([
  ['everything is missing', { title: ' ', content: '' }, undefined, 'Please provide a title'],
  ['a text without letters', { ...form, content: '\n' }, undefined, 'Please provide post content.'],
  ['markup', { ...form, content: '<b>hi</b>' }, undefined, '<b>,</b> restricted characters.'],
  ['no tag', { ...form, tag: undefined }, undefined, 'Please select a tag for the post.'],
  ['a new post', form, undefined, undefined],
  ['an edited post as it was', form, post, 'The content of the post has not changed.'],
  ['another tag', { ...form, tag: 2 }, post, undefined],
  ['another picture of the same name', { ...form, picture }, post, undefined],
  ['without its picture', { ...form, picture: null }, post, undefined],
  [
    'a picture that came and went',
    { ...form, picture: null },
    { ...post, attachments: [] },
    'The content of the post has not changed.',
  ],
])('%s', (_what, entered, edited, complaint) => {
  if (complaint) expect(complaintAbout(entered, edited)).toContain(complaint);
  else expect(complaintAbout(entered, edited)).toBeUndefined();
});
