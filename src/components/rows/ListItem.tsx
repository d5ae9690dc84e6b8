import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AddButton } from '@/components/small/AddButton';
import { NewLabel } from '@/components/small/NewLabel';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { ListItemTitleWithLabel } from './ListItemTitleWithLabel';
import { PicturePress } from './PicturePress';
import { RowFrame } from './RowFrame';
import { RowPicture } from './RowPicture';

export type ListItemProps = {
  testID?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Keeps a disabled row from fading. */
  ignoreDisabledStyle?: boolean;
  /** Goes on in the line of the title while the row is disabled: " - Current Plan". */
  disabledText?: string;
  /** Fades the row under the finger. */
  clickable?: boolean;
  style?: StyleProp<ViewStyle>;

  hideImage?: boolean;
  /** An address on the server or a file on the device. */
  itemImage?: string | null;
  /** Without it a press on the picture is one on the row. */
  onImagePress?: () => void;
  imagePressDisabled?: boolean;
  completed?: boolean;
  /** The type of workout whose colour marks the row as completed. */
  workoutColor?: string | null;

  /** Stands over the title. */
  itemMeta?: string | null;
  itemTitle?: string;
  /** Stands on a pill behind the title. */
  optionalText?: string;
  subLabel?: string | null;

  isNew?: boolean;
  hideChevron?: boolean;
  /** Something more to read. It is a part of what can be pressed. */
  customRight?: ReactNode;
  showAddButton?: boolean;
  onAdd?: () => void;
  addButtonDisabled?: boolean;
};

/** A workout, an exercise, a program or a day in a list. */
export const ListItem = memo(function ListItem({
  testID,
  onPress,
  disabled,
  ignoreDisabledStyle,
  disabledText,
  clickable,
  style,
  hideImage,
  itemImage,
  onImagePress,
  imagePressDisabled,
  completed,
  workoutColor,
  itemMeta,
  itemTitle,
  optionalText,
  subLabel,
  isNew,
  hideChevron,
  customRight,
  showAddButton,
  onAdd,
  addButtonDisabled,
}: ListItemProps) {
  return (
    <RowFrame
      testID={testID}
      onPress={onPress}
      disabled={disabled}
      activeOpacity={clickable ? 0.8 : 1}
      style={[{ minHeight: 70 }, disabled && !ignoreDisabledStyle && Styles.inactive, style]}
      left={
        !hideImage && (
          <PicturePress onPress={onImagePress} disabled={imagePressDisabled} name={itemTitle}>
            <RowPicture url={itemImage} completed={completed} workoutColor={workoutColor} />
          </PicturePress>
        )
      }
      right={
        <>
          {isNew && <NewLabel style={{ alignSelf: 'center' }} />}
          {!hideChevron && !disabled && (
            <SvgIcons
              type={ICON_TYPE.ArrowRight}
              size={ICON_SIZE.S}
              fill={PrimaryColour.Midnight}
            />
          )}
          {customRight}
        </>
      }
      buttons={showAddButton && <AddButton onPress={onAdd} disabled={addButtonDisabled} />}
    >
      {itemMeta && (
        <AppText
          text={itemMeta}
          uppercase
          color={PrimaryColour.ActiveBlue}
          fontSize={FONT_SIZE.S}
          weight={WEIGHT.SemiBold}
          style={{ marginBottom: SPACING.Xxxxs }}
        />
      )}
      <ListItemTitleWithLabel
        title={itemTitle}
        titleLabel={disabled ? disabledText : undefined}
        optionalText={optionalText}
      />
      {subLabel && (
        <AppText text={subLabel} color={GraysColour.OriginalGray} fontSize={FONT_SIZE.S} />
      )}
    </RowFrame>
  );
});
