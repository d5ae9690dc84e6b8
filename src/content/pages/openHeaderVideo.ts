import { NavigationScreens } from '@/constants/routes';
import { openExternal } from '@/platform/openExternal';
import type { Navigation } from '@/shell/navigation/screenNavigation';

/** The app plays what lies at its own video service; any other address opens outside it. */
export function openHeaderVideo(
  navigation: Navigation,
  address: string,
  title: string | null | undefined,
) {
  if (!/vimeo/i.test(address)) return void openExternal(address);
  navigation.push(NavigationScreens.WORKOUT_VIDEO_PREVIEW, {
    exercise: { name: title },
    video: address,
    muted: false,
    controls: true,
    resizeMode: 'none',
    automaticallyWaitsToMinimizeStalling: true,
  });
}
