/*
 * Defines a set of named buttons on two foundations. Most come from `olderButton`, which is given
 * a box and, where needed, a gradient, label, name or icon. ButtonPrimary, ButtonSecondary,
 * ButtonIcon and ButtonDefault use the themed buttons instead. The components are made once, when
 * the module loads, so they keep their identity between renders.
 */
import { ButtonTypes } from '@/constants/enums';
import {
  ButtonHollow,
  type ButtonHollowProps,
  Button as ThemedButton,
  type ButtonProps as ThemedButtonProps,
} from '@/design/buttons';
import { PlusCircleIcon, SelectArrowIcon } from '@/design/icons';
import { pallette, Styles } from '@/design/styles';
import { type OlderButtonProps, olderButton } from './olderButton';

/** An iPhone cuts a shadow off with what a box hides of its content. */
const withShadow = { overflow: 'visible' } as const;

/**
 * Shared by ButtonTutorial, ButtonWhiteHollow and ButtonSecondaryActive, so a change shows in all
 * three.
 */
const lightLabel = [Styles.textLight, Styles.semiBold, Styles.textCenter];

export const ButtonTutorial = olderButton({
  box: Styles.buttonPrimary,
  gradient: 'vertical',
  label: lightLabel,
});

export const ButtonWhiteHollow = olderButton({ box: Styles.buttonWhiteHollow, label: lightLabel });

export const ButtonCard = olderButton({ box: Styles.buttonRound, gradient: 'horizontal' });

/**
 * `withShadow` stands last in the box because later styles win: an `overflow` set by an earlier
 * one can't cut the shadow off.
 */
export const ButtonSecondaryActive = olderButton({
  box: [
    Styles.shadowBlue,
    Styles.buttonRound,
    Styles.buttonSecondary,
    Styles.buttonSecondaryActive,
    withShadow,
  ],
  gradient: 'vertical',
  label: lightLabel,
});

export const ButtonSecondaryDashed = olderButton({
  box: [Styles.buttonRound, Styles.buttonSecondaryDashed],
  label: [Styles.textBlue, Styles.semiBold],
});

export const ButtonSecondaryWhite = olderButton({
  box: [Styles.buttonRound, Styles.buttonSecondaryWhite],
  label: [Styles.textWhite, Styles.semiBold, Styles.textMedium],
});

export const ButtonSecondaryGrey = olderButton({
  box: [Styles.shadowSecondaryGrey, Styles.buttonRound, Styles.buttonSecondaryGrey, withShadow],
  label: [Styles.textNavy, Styles.semiBold],
});

export const ButtonCircleWhite = olderButton({
  box: [Styles.buttonCircleWhite, Styles.buttonCircleWhiteShadow],
});

export const ButtonRoundPrimary = olderButton({
  box: [Styles.buttonRoundExtraLarge, Styles.justifyCenter, Styles.alignCenter],
  gradient: 'diagonal',
});

/**
 * The same component under a second name, so a change to ButtonRoundPrimary changes both.
 */
export const ButtonSquarePrimary = ButtonRoundPrimary;

export const ButtonFacebook = olderButton({ box: Styles.buttonCircleFacebook, name: 'Facebook' });

export const ButtonInstagram = olderButton({
  box: Styles.buttonCircleInstagram,
  name: 'Instagram',
});

export const ButtonShare = olderButton({ box: Styles.buttonCircleShare, name: 'Share' });

/**
 * The icon element is created once and reused by each ButtonAdd, which React allows because
 * elements don't change.
 */
export const ButtonAdd = olderButton({
  box: Styles.buttonAdd,
  label: [Styles.textBlue, Styles.semiBold, Styles.textCenter, Styles.pl10],
  before: <PlusCircleIcon />,
});

/**
 * The capitals come from the style, so the text that callers pass stays as written.
 */
export const ButtonSelect = olderButton({
  box: [Styles.buttonSecondary, Styles.buttonShort],
  label: [
    Styles.textBlue,
    Styles.semiBold,
    Styles.textCenter,
    Styles.mr5,
    Styles.textMedium,
    { textTransform: 'uppercase' },
  ],
  after: <SelectArrowIcon fill={pallette.brandBlue} height={8} />,
});

/**
 * Stays inside this module; ButtonPlannerCompletedWorkout wraps it and supplies the colour.
 */
const CompletedWorkout = olderButton({
  box: [Styles.buttonSecondary, Styles.buttonRound, Styles.buttonSecondaryActive],
  gradient: 'horizontal',
});

type CompletedWorkoutProps = Omit<OlderButtonProps, 'workoutColor'> & {
  userWorkout: { workout: { workout_colour?: string | null } };
};

/**
 * Takes the colour out of the nested workout. A null or absent colour is passed on as it is, but
 * `userWorkout` and its `workout` must exist or reading them throws.
 */
export const ButtonPlannerCompletedWorkout = ({ userWorkout, ...props }: CompletedWorkoutProps) => (
  <CompletedWorkout {...props} workoutColor={userWorkout.workout.workout_colour} />
);

/**
 * Leaves out `style` as well, unlike ButtonSecondaryProps, so the types don't let a caller restyle
 * the primary button.
 */
type ButtonPrimaryProps = Omit<ThemedButtonProps, 'label' | 'style'> & { buttonText?: string };

export const ButtonPrimary = ({ buttonText, ...props }: ButtonPrimaryProps) => (
  <ThemedButton {...props} label={buttonText} />
);

type ButtonSecondaryProps = Omit<ButtonHollowProps, 'label'> & { buttonText?: string };

export const ButtonSecondary = ({ buttonText, ...props }: ButtonSecondaryProps) => (
  <ButtonHollow {...props} label={buttonText} />
);

/**
 * Takes `label` directly, not `buttonText`.
 */
export { ThemedButton as ButtonIcon };

export const ButtonDefault = () => <ThemedButton label="Default" />;

/**
 * Returns the component itself, not an element. Any type other than SECONDARY gives ButtonPrimary,
 * and so does no type at all.
 */
export const getButtonForType = (type?: ButtonTypes) =>
  type === ButtonTypes.SECONDARY ? ButtonSecondary : ButtonPrimary;
