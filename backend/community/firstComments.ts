/*
 * Holds the comments with which the forum starts, as plain data in two shapes. firstComments gives
 * finished threads for posts 10 to 15, with writers and likes, while anyComments gives bare texts
 * by topic. Post 10 has forty top-level comments, four pages at the ten per page of the comments
 * route; the other posts have two or three. JavaScript walks whole-number keys in ascending order,
 * so a loop meets post 10 first although it is written last. Pictures are made by cover once, when
 * the module is loaded.
 */
import { cover } from '../media/cover';
import type { Who } from './authors';
import type { Topic } from './tags';

/**
 * One comment together with the replies to it. The type would allow replies within replies, but
 * the data goes one level deep, as does the route for answering. The two levels run in opposite
 * directions: a new comment goes to the top of its post, a new reply to the bottom of its thread.
 * An id has to be unique across all posts, because new comments count on from the highest one.
 * Post 13 shows the pattern with 130 and its reply 131. In post 10, the first comment has to keep
 * its five replies, since a test counts them.
 */
export type FirstComment = {
  /**
   * A key and not the username that the forum shows: tola stands for tola.strong. Maya is named
   * apart, since authors has no entry for her. A misspelt key does not compile, because Who is the
   * union of the keys there. Comment 130 has to stay with someone other than the second member of
   * the tests, who is expected to be refused when she deletes it.
   */
  who: Who | 'maya';
  text: string;
  /**
   * An age and not a date, so the threads need no rewriting as time passes. Fractions count: 0.2
   * is twelve minutes, 3.5 three and a half hours. The ages have to agree with the order of the
   * lists. They rise down a post, as from 4 to 7 in post 11, and a reply is younger than what it
   * answers, as 3.5 under 4. Post 10 leaves them out throughout, so whoever reads this has to cope
   * with undefined.
   */
  hoursAgo?: number;
  /** Where a notification names it. */
  id?: number;
  /**
   * A bare number that does not say who is behind it. Maya's own like is marked separately:
   * comment 151 has 11 here and the mark besides. The route for liking keeps the same distinction,
   * as it changes the list of members in likedBy and leaves the number alone.
   */
  likes?: number;
  /**
   * What cover returns, not the name of a figure. Two comments have one, 151 under post 15 and the
   * second under post 10, both in the shape uprightPhoto, whereas the faces in authors are
   * portraits. Left out, the comment is text alone; the route for writing stores null in that
   * case.
   */
  picture?: string;
  /** Oldest first. */
  replies?: FirstComment[];
  /** Maya likes it. */
  maya?: 'likes';
};

/** What was written for a post, by its id. Newest first. */
export const firstComments: Record<number, FirstComment[]> = {
  11: [
    {
      id: 111,
      who: 'tola',
      hoursAgo: 0.2,
      text: '@maya.lifts had exactly this last month. Tell her about the band!',
      likes: 3,
    },
    {
      who: 'greta',
      hoursAgo: 4,
      text: 'Push the floor apart with your feet. It sounds silly, and it works.',
      likes: 9,
      replies: [
        { who: 'noor', hoursAgo: 3.5, text: 'I just tried it in the kitchen. It does!', likes: 4 },
      ],
    },
    {
      who: 'hannah',
      hoursAgo: 7,
      text: 'Usually both: tired hips, and feet that stand a little too straight. Turn your toes out as far as feels natural, and take one kilo less for the last set.',
      likes: 14,
      maya: 'likes',
    },
  ],
  12: [
    {
      id: 121,
      who: 'noor',
      hoursAgo: 2,
      text: 'Wet towel! I laughed out loud. And then I was very proud of you.',
      likes: 6,
    },
    {
      who: 'greta',
      hoursAgo: 11,
      text: 'Bravo. Now I want one too.',
      likes: 5,
      replies: [
        { who: 'maya', hoursAgo: 10, text: '@greta61 you will have it before summer.', likes: 3 },
      ],
    },
    {
      who: 'tola',
      hoursAgo: 30,
      text: 'Told you. Next: no band. I will be here.',
      likes: 8,
      maya: 'likes',
    },
  ],
  13: [
    {
      id: 130,
      who: 'maya',
      hoursAgo: 27,
      text: 'Go for a slow walk, it is better than the sofa. And skip nothing but the heavy sets.',
      likes: 7,
      replies: [
        {
          id: 131,
          who: 'greta',
          hoursAgo: 20,
          text: '@maya.lifts is right. And a warm bath in the evening.',
          likes: 4,
        },
      ],
    },
    { who: 'jo', hoursAgo: 27.5, text: 'I went down the stairs backwards yesterday.', likes: 21 },
  ],
  14: [
    { who: 'amara', hoursAgo: 96, text: 'Ten is a lot. May I do five, twice as slowly?', likes: 8 },
    {
      id: 141,
      who: 'maya',
      hoursAgo: 126,
      text: 'I did say that. I will be there, with a hat.',
      likes: 6,
      replies: [
        { id: 142, who: 'tola', hoursAgo: 122, text: 'A photo of the hat, please.', likes: 9 },
      ],
    },
  ],
  15: [
    { id: 152, who: 'ines', hoursAgo: 244, text: 'Third jar confirmed.', likes: 4 },
    {
      id: 151,
      who: 'greta',
      hoursAgo: 290,
      text: 'I put grated apple in. You are welcome.',
      likes: 11,
      picture: cover({
        shape: 'uprightPhoto',
        gradient: 'cream',
        figure: 'bowl-with-spoon',
        beside: ['red-apple'],
      }),
      maya: 'likes',
    },
  ],
  10: [
    {
      who: 'jo',
      text: 'I came back. Day two, three and four.',
      likes: 24,
      replies: [
        { who: 'hannah', text: 'Day four! That is the hardest one. Welcome back.', likes: 9 },
        { who: 'tola', text: 'We saved your place.', likes: 12 },
        { who: 'mei', text: 'You are one day ahead of me. I am coming.', likes: 7 },
        { who: 'jo', text: '@mei.lin we do day five together?', likes: 6 },
        { who: 'mei', text: '@Jo_Fletcher deal!', likes: 8 },
      ],
      maya: 'likes',
    },
    {
      who: 'lotte',
      text: 'Cooked four evenings in a row. The delivery man rang to ask whether I am well.',
      likes: 31,
      picture: cover({
        shape: 'uprightPhoto',
        gradient: 'blush',
        figure: 'pot-of-food',
        beside: ['herb', 'tomato'],
      }),
    },
    { who: 'greta', text: 'Carried all the shopping in one go.', likes: 18 },
    { who: 'amara', text: 'One full push-up. On my toes. One!', likes: 35, maya: 'likes' },
    { who: 'noor', text: 'Seven hours of sleep, five nights.', likes: 13 },
    {
      who: 'sofia',
      text: 'Twelve minutes of training, twice. Both times somebody cried. Once it was me.',
      likes: 29,
    },
    { who: 'mei', text: 'I asked a question here.', likes: 41 },
    {
      who: 'ines',
      text: 'Ran past the bakery and did not stop. I stopped on the way back.',
      likes: 22,
    },
    { who: 'tola', text: 'Took a rest day without feeling bad about it.', likes: 17 },
    { who: 'jo', text: 'Touched my toes. With bent knees, but still.', likes: 11 },
    { who: 'lotte', text: 'Drank water before coffee. Who am I?', likes: 16 },
    { who: 'greta', text: 'Stood on one leg for a whole song.', likes: 19 },
    { who: 'amara', text: 'Said no to overtime, yes to leg day.', likes: 26 },
    { who: 'noor', text: 'My sister downloaded the app.', likes: 14 },
    { who: 'sofia', text: 'Found my second running shoe. It was in the toy kitchen.', likes: 33 },
    { who: 'mei', text: 'The warm-up did not feel like the workout any more.', likes: 21 },
    { who: 'ines', text: 'Five minutes of stretching after each run.', likes: 9 },
    { who: 'tola', text: 'Taught my neighbour to deadlift her flower pots.', likes: 27 },
    { who: 'jo', text: 'Did not step on the scales.', likes: 30 },
    { who: 'lotte', text: 'My son asked for seconds. Of lentils.', likes: 23 },
    { who: 'greta', text: 'Beat my own time in the plank: 41 seconds.', likes: 15 },
    {
      who: 'amara',
      text: 'Laid out my clothes the evening before, like @noor.moves does.',
      likes: 12,
    },
    { who: 'noor', text: 'Walked to work. It is nicer than I thought.', likes: 8 },
    { who: 'sofia', text: 'Asked for help with the children on Thursdays.', likes: 28 },
    { who: 'mei', text: 'My back did not hurt on Friday.', likes: 17 },
    { who: 'ines', text: 'Signed up for the half marathon. Send help.', likes: 25 },
    { who: 'tola', text: 'Cooked for three days, ate it in two.', likes: 14 },
    { who: 'jo', text: 'Told my boss that Tuesday at six is taken.', likes: 20 },
    { who: 'lotte', text: 'Bought a heavier pair of dumbbells. Second-hand, pink.', likes: 18 },
    { who: 'greta', text: 'Danced at a wedding until midnight. My knees said nothing.', likes: 37 },
    { who: 'amara', text: 'Took the stairs with @Hannah in spirit. Three floors.', likes: 10 },
    { who: 'noor', text: 'Left my phone in another room for an evening.', likes: 13 },
    { who: 'sofia', text: 'Sat down to eat. With a plate and everything.', likes: 24 },
    { who: 'mei', text: 'Finished a finisher.', likes: 19 },
    {
      who: 'ines',
      text: 'Slept in on Sunday and trained in the afternoon. It still counts.',
      likes: 11,
    },
    { who: 'tola', text: 'Fixed my grip. Fixed my mood.', likes: 9 },
    { who: 'jo', text: 'Put on music and cleaned the windows. All of them.', likes: 7 },
    {
      who: 'lotte',
      text: 'Baked the bread that I have been talking about since January.',
      likes: 16,
    },
    { who: 'greta', text: 'Told a friend that she is strong. She cried.', likes: 32 },
    { who: 'amara', text: 'First!', likes: 5 },
  ],
};

/** What would fit any post of a topic. */
export const anyComments: Record<Topic, string[]> = {
  training: [
    'Thank you for asking. I have wondered about this for months.',
    'Slower on the way down. It solved half of my problems.',
    'Try it without shoes once. You feel at once where you stand.',
    'Same here! Following this.',
    'Less weight and better form. My ego needed a week to agree.',
    'I film my last set. It is never as bad as it feels.',
    'For me it was a question of sleep, honestly.',
    'Two weeks of patience, then it clicked.',
    'The stretches after the workout helped me more than I expected.',
    'Saved. I will try it tomorrow morning.',
  ],
  food: [
    'On my list for Sunday.',
    'I tried this with chickpeas. Also very good.',
    'How long does it keep in the fridge?',
    'My children ate it. MY CHILDREN.',
    'A squeeze of lemon at the end, trust me.',
    'Nuts and an apple. Boring, but they live in my bag.',
    'I make twice as much and freeze the rest.',
    'This is my kind of cooking: one pot, no drama.',
    'Eggs. The answer is always eggs.',
    'I did not know how hungry I was until I opened this post.',
    'Leftovers from dinner. Every time.',
    'Thank you! Finally something that is not salad.',
  ],
  wins: [
    'This made my morning.',
    'I am cheering so loudly that the cat has left.',
    'YES!',
    'How it started, how it goes. Wonderful.',
    'You should be so proud.',
    'I needed to read this today.',
    'Next week we want to hear more.',
    'Goosebumps.',
    'That is not small at all.',
    'Look at you!',
    'I remember your first post. What a way you have come.',
    'Strong is a feeling. You have it.',
    'Sent this to my sister.',
    'Hats off.',
  ],
  motivation: [
    'I have put this on my fridge.',
    'It gets easier, and then you make it harder. That is the trick.',
    'You are not alone with this.',
    'Ten minutes. I always tell myself that it is only ten minutes.',
    'Thank you for being so honest.',
    'See you here tomorrow.',
    'My shoes stand in front of the door. I have to climb over them.',
    'Some days I only do the warm-up. It counts.',
    'I read this twice.',
    'What a nice corner of the internet this is.',
    'Hello from the rainy north!',
    'I began because of my back. I stayed because of my head.',
    'Nobody regrets a workout.',
    'This is why I open the forum before the news.',
  ],
  mums: [
    'Be kind to yourself. You have made a person.',
    'The short workouts, on the floor, with the baby next to me.',
    'Ask your midwife or a physio, it was the best hour I have spent.',
    'I did nothing but walk for three months. It was enough.',
    'Mine sits on my back for push-ups.',
    'It comes back. Slowly, then all at once.',
    'Breathing exercises while feeding. They look like nothing and do a lot.',
    'Thank you for saying it out loud.',
    'Nap time is holy.',
    'I swap with my neighbour: she trains on Tuesdays, I do on Thursdays.',
    'We should meet, all of us.',
    'Two halves. The second one is at bedtime, in my pyjamas.',
  ],
};
