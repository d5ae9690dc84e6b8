import { APP_TITLE } from '../appTitle';

export const PhotoText = {
  ADD_IMAGE: 'Add Image',
  MOVE_AND_SCALE: 'Move and Scale',
  PICKING_FAILED: 'Error while picking the image',
  grantAccess: (to: 'camera' | 'gallery', settingsPath: string) =>
    `You need to grant ${APP_TITLE} application ${to === 'camera' ? 'camera' : 'photo gallery'} related permissions!\n You can do that by going here:\n\n ${settingsPath}`,
} as const;
