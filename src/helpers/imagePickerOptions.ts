/**
 * Options for picking a photo, in two variants that share these settings and differ in their
 * titles and buttons. Both spread this object first, so a key that a variant sets itself wins.
 */
const photo = {
  cancelButtonTitle: 'Cancel',
  mediaType: 'photo',
  quality: 0.3,
  noData: true,
  storageOptions: { skipBackup: true, cameraRoll: true, waitUntilSaved: true },
  allowsEditing: false,
  rotation: 360,
  fixOrientation: true,
} as const;

/**
 * Only this variant adds a custom button, named `launchCollage`.
 */
export const progressPhotoCameraOptions = {
  ...photo,
  title: 'Add Progress Picture(s)',
  takePhotoButtonTitle: 'Take Photo',
  chooseFromLibraryButtonTitle: 'Choose From Gallery',
  customButtons: [{ name: 'launchCollage', title: 'Add Collage' }],
} as const;

export const forumImagePickerOptions = {
  ...photo,
  title: 'Add Post Attachment',
  takePhotoButtonTitle: 'Take Photo...',
  chooseFromLibraryButtonTitle: 'Choose From Gallery...',
} as const;
