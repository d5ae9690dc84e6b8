import { Styles } from '@/design/styles';
import { AppText } from '@/design/text';
import { getGradientStyleForType } from '@/design/workoutTypeColours';
import { Gradient } from '../Gradient';
import { Touchable } from '../Touchable';
import { Row } from './layout';
import type { OlderButtonProps } from './olderButton';

type ButtonWhiteCardProps = Omit<OlderButtonProps, 'textStyle' | 'workoutColor'> & {
  selected?: boolean;
  /** The type of workout whose colour shows that the card is selected. */
  selectedColor?: string | null;
  alignChildrenLeft?: boolean;
  disableSpacing?: boolean;
  contentStyle?: OlderButtonProps['style'];
};

/** A white card to choose from several. */
export function ButtonWhiteCard({
  buttonText,
  children,
  selected = false,
  selectedColor,
  alignChildrenLeft,
  disableSpacing,
  contentStyle,
  disabled,
  ...props
}: ButtonWhiteCardProps) {
  const label = buttonText ? <AppText text={buttonText} /> : null;
  const content = (
    <Row
      space={!disableSpacing}
      style={!selected && [Styles.buttonWhiteCard, Styles.mv5, Styles.noWrap, contentStyle]}
    >
      {alignChildrenLeft ? children : label}
      {alignChildrenLeft ? label : children}
    </Row>
  );

  return (
    // A selected card can always be pressed, so that the choice can be taken back.
    <Touchable
      activeOpacity={0.2}
      aria-selected={selected}
      {...props}
      disabled={disabled && !selected}
    >
      {selected ? (
        <Gradient
          direction="vertical"
          colors={getGradientStyleForType(selectedColor)}
          style={[Styles.buttonWhiteCard, Styles.mv5, Styles.justifyCenter]}
        >
          {content}
        </Gradient>
      ) : (
        content
      )}
    </Touchable>
  );
}
