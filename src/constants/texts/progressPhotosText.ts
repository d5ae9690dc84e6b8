export const PROGRESS_PHOTOS_TEXT = {
  AddProgressPhotos: 'Add Progress Picture(s)',
  AddCollage: 'Add Collage',
  MyProgressPhotos: 'My Progress Photos',
  TrackYourPrgressCTA:
    'Track your progress here, take regular snaps and mark each photo with your current weight.',
  NoProgressPhotos: 'No progress photos have been uploaded',
  MyPhotos: 'My Photos',
} as const;
