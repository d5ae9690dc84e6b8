/**
 * Holds the texts that a member reads before training around a pregnancy or birth, and looks one
 * up by its type. The paragraphs are joined into HTML once, when the module loads, and the lookup
 * only adds the type to the stored text.
 */
type Disclaimer = {
  disclaimerTitle: string;
  disclaimerSubHeader: string;
  /** HTML */
  disclaimerParagraph: string;
};

/**
 * Texts go in unescaped, because STOP brings its own tags. Special characters must therefore
 * already be written as HTML.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

/**
 * Must stand above the table below, which reads it while the module loads.
 */
const STOP =
  '<strong>Stop and call your midwife or doctor</strong> if you bleed, feel dizzy, have chest pain, a headache that stays, or pain in your belly or your calves.';

/**
 * The texts of the trimester come first, then the two shared paragraphs: two texts make four
 * paragraphs.
 */
const trimester = (title: string, sub: string, ...texts: string[]): Disclaimer => ({
  disclaimerTitle: title,
  disclaimerSubHeader: sub,
  disclaimerParagraph: paragraphs(
    ...texts,
    STOP,
    'These workouts take no account of your own history. Only the people who look after you can say what is right for you and your baby.',
  ),
});

/** What a member agrees to before she trains during a pregnancy or after a birth. */
const disclaimers: Record<string, Disclaimer> = {
  PPN_TRIMESTER_1: trimester(
    'Your First Trimester',
    'Have you talked to your midwife or doctor about training? Please do so before you begin.',
    'In these weeks your body does a lot that nobody sees. Tired days are training days off.',
    'Keep your breath calm enough to talk, drink often, and stay out of the heat.',
  ),
  PPN_TRIMESTER_2: trimester(
    'Your Second Trimester',
    'Train with the yes of your midwife or doctor, and tell them what you do.',
    'Your middle moves, and your balance with it. Hold on to a chair when an exercise asks for it.',
    'From now on leave out what you would do flat on your back, and everything with a jump.',
  ),
  PPN_TRIMESTER_3: trimester(
    'Your Third Trimester',
    'Please ask your midwife or doctor again, even if they said yes before.',
    'Less weight, more breath, longer breaks. Nothing here has to be finished.',
    'Stay close to a wall or a chair, and get up from the floor over your side.',
  ),
  PPN_POST_NATAL_GUIDE: {
    disclaimerTitle: 'After Birth',
    disclaimerSubHeader:
      'Wait for your check-up, usually six weeks after birth, or later after a caesarean. Begin when your doctor says yes.',
    disclaimerParagraph: paragraphs(
      'Your pelvic floor and your middle have held a lot and need time to close again. Begin with the gentle weeks if you are not sure.',
      'A feeling of heaviness, leaking, or a ridge along your belly means: not yet. A physiotherapist can help you with all three.',
      STOP,
      'This program takes no account of your own history and takes the place of no medical advice.',
    ),
  },
  PPN_WORKOUT: {
    disclaimerTitle: 'Before You Start',
    disclaimerSubHeader:
      'This workout is made for the time before or after birth. Train only if your midwife or doctor has said yes.',
    disclaimerParagraph: paragraphs(
      'How do you feel today? Leave out whatever does not feel right, and rest as long as you like.',
      STOP,
    ),
  },
};

export const disclaimer = ({ disclaimerType }: { disclaimerType: string }) => {
  // The type comes from the request. Without hasOwn a name such as "constructor" would find
  // something that every object inherits.
  const found = Object.hasOwn(disclaimers, disclaimerType) && disclaimers[disclaimerType];
  // The schema requires the type in the answer, and the stored texts do not hold it. An unknown
  // type gives null, which the schema allows.
  return found ? { disclaimerType, ...found } : null;
};
