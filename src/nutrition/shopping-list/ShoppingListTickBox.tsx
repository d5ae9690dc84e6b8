import { TickBox } from '@/components/inputs';
import { Styles } from '@/design/styles';
import { GraysColour, PrimaryColour, SecondaryColour } from '@/design/theme';

type ShoppingListTickBoxProps = {
  isSelected: boolean;
  /** Without it the press goes to the line that the box stands on. */
  toggle?: () => void;
  'aria-label'?: string;
};

/** The circle behind a line of the list. */
export const ShoppingListTickBox = ({ isSelected, ...props }: ShoppingListTickBoxProps) => (
  <TickBox
    {...props}
    selected={isSelected}
    boxRadius={10}
    viewBoxFill={isSelected ? SecondaryColour.Turquoise : PrimaryColour.White}
    tickFill={isSelected ? PrimaryColour.White : GraysColour.GrayMedium}
    style={!isSelected && Styles.checkboxBackdrop}
  />
);
