export type Frame = { y: number; height: number };

export const LAST_STEP = 4;
/** After the last one. */
export const FINISHED = -1;

/** What the card says at each step. The first one greets, and belongs to no part of the sample. */
export const STEPS = [
  { text: 'Welcome to your new personalised dashboard!', button: "Let's Go!" },
  {
    title: 'Your Workout',
    text: 'Here you can see the progress of your week. Schedule your guide workouts & rest days, add challenges & other workouts, as well as see how many PB’s you’ve smashed!',
    button: 'Next',
  },
  {
    title: 'Your Workout',
    text: 'Quickly access your next workout right here from your personal Dashboard.',
    button: 'Next',
  },
  {
    title: 'Your Meal plan',
    text: 'Instantly see whats on the menu for today and add your favourites.',
    button: 'Next',
  },
  {
    title: 'Quick Access Button',
    text: 'Add progress photos and start forum discussions (yep - we have a forum) from the new slick, quick access menu!',
    button: 'Finish',
  },
] as const;

export const nextStep = (step: number) => (step === LAST_STEP ? FINISHED : step + 1);

/** From here on the bar lies below. */
const MENU = 3;
/** Between a card and what it explains: its pointer, and some air. */
const DISTANCE = 15 + 5;
/** The open wheel stands between the last card and the bar. */
const WHEEL = 120;

/**
 * The card of a step stands under what it explains, or above where there is no room. `offset` is from the top of the
 * sample.
 */
export function placeCard(
  { y, height }: Frame,
  { cardHeight, room, step }: { cardHeight: number; room: number; step: number },
) {
  const below = y + height + DISTANCE;
  const isAbove = step >= MENU || below + cardHeight > room;
  const above = y - cardHeight - DISTANCE - (step === LAST_STEP ? WHEEL : 0);
  return { isAbove, offset: isAbove ? above : below };
}
