import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour, SPACING } from '@/design/theme';

type OverviewDownloadButtonProps = {
  testID?: string;
  /** The page shows what is on the device, which the button deletes. */
  offline?: boolean;
  savedOffline?: boolean;
  /** The bar has come, on which white would not show. */
  isOnBar: boolean;
  onPress: () => void;
};

/** Keeps a workout on the device, and tells that it is there. */
export function OverviewDownloadButton({
  testID,
  offline,
  savedOffline,
  isOnBar,
  onPress,
}: OverviewDownloadButtonProps) {
  const saved = savedOffline ? ICON_TYPE.DownloadCompleted : ICON_TYPE.Download;
  const icon = offline ? ICON_TYPE.Delete : saved;
  return (
    <Touchable
      testID={testID}
      aria-label={iconLabel(icon)}
      hitSlop={SPACING.Xxs}
      disabled={savedOffline && !offline}
      onPress={onPress}
    >
      <SvgIcons
        type={icon}
        size={offline ? ICON_SIZE.R : ICON_SIZE.M}
        fill={isOnBar ? PrimaryColour.ActiveBlue : PrimaryColour.White}
      />
    </Touchable>
  );
}
