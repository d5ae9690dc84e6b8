export type SocialApp = 'facebook' | 'instagram';

export type SharedPicture = {
  /** Of the JPEG file. */
  address: string;
  title?: string;
  subject?: string;
};
