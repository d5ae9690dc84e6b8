import type { SharedPicture, SocialApp } from './SharedPicture';

/** A browser cannot hand a picture to an app of the member's choice. */
export const canShareTo = async (_app: SocialApp) => false;
export async function sharePictureTo(_app: SocialApp, _picture: SharedPicture) {
  throw new Error('A browser cannot open another app');
}

/** Offers the picture by the browser's own share call, or as a download where there is none. */
export async function sharePicture({
  address,
  title = 'Rivazuru',
}: SharedPicture): Promise<string | null> {
  const picture = await (await fetch(address)).blob();
  const files = [new File([picture], `${title}.jpg`, { type: 'image/jpeg' })];

  if (navigator.canShare?.({ files })) {
    try {
      await navigator.share({ files, title });
      return '';
    } catch (error) {
      if (error instanceof DOMException && error.name === 'AbortError') return null;
    }
  }

  const link = document.createElement('a');
  link.href = address;
  link.download = `${title}.jpg`;
  link.click();
  return '';
}
