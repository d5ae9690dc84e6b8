import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from 'expo-image-manipulator';
import {
  getMediaLibraryPermissionsAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

export type PhotoSource = 'camera' | 'gallery';

export type Size = { width: number; height: number };

/** A part of a picture, in its pixels. */
export type PictureArea = Size & { originX: number; originY: number };

/** A picture as the phone has it, of any format. */
export type PickedPicture = Size & { address: string; name: string; type: string };

/** A JPEG file of the device. */
export type Photo = {
  /** Where the file lies; in a browser the page's own address for it. */
  image: string;
  filename: string;
  type: string;
  width: number;
  height: number;
  /** The phone had it in a format that most devices can't show. */
  wasHeic: boolean;
};

/** The member, or the phone's owner, doesn't let the app use the camera or the pictures. */
export class AccessRefused extends Error {}

const QUALITY = 0.8;

// The library's types for browsers lack the call.
const editor = ImageManipulator as unknown as {
  manipulate: (address: string) => ImageManipulatorContext;
};

/** Asks her once; afterwards it tells what she said. */
export const askForCamera = async () => (await requestCameraPermissionsAsync()).granted;

/** What she said when the phone asked; it doesn't ask now. */
export const readGalleryPermission = async () => (await getMediaLibraryPermissionsAsync()).status;

/** Null when she thinks better of it. In a browser it does nothing unless she has just pressed something. */
export async function pickPicture(from: PhotoSource): Promise<PickedPicture | null> {
  if (from === 'camera' && !(await askForCamera())) throw new AccessRefused();
  const { assets } = await open(from);
  const picked = assets?.[0];
  if (!picked) return null;
  const { uri: address, width, height } = picked;
  if (!(width > 0 && height > 0)) throw new Error('UNREADABLE_PICTURE');
  return {
    address,
    width,
    height,
    name: picked.fileName || nameOf(address),
    type: picked.mimeType ?? '',
  };
}

async function open(from: PhotoSource) {
  try {
    return await (from === 'camera' ? launchCameraAsync() : launchImageLibraryAsync());
  } catch (error) {
    const { code } = error as { code?: string };
    throw code?.includes('PERMISSION') ? new AccessRefused() : error;
  }
}

/** In pixels. It throws when this device can't read the picture. */
export async function sizeOfPicture(address: string): Promise<Size> {
  const { width, height } = await editor.manipulate(address).renderAsync();
  return { width, height };
}

type Fitting = {
  /** What is kept of the picture. */
  area?: PictureArea;
  /** The largest size in pixels. Proportions stay, and nothing grows. */
  within?: Size;
};

/** Any picture as a photo. It throws when this device can't read it. */
export async function savePhoto(
  { address, name, type, ...size }: PickedPicture,
  { area, within }: Fitting = {},
): Promise<Photo> {
  const steps = editor.manipulate(address);
  if (area) steps.crop(area);
  const fitted = within && fitInto(area ?? size, within);
  if (fitted) steps.resize(fitted);
  const picture: ImageRef = await steps.renderAsync();
  const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
  return {
    image: file.uri,
    filename: `${name.replace(/\.\w+$/, '')}.jpg`,
    type: 'image/jpeg',
    width: file.width,
    height: file.height,
    wasHeic: /hei[cf]/i.test(type) || /\.hei[cf]$/i.test(name),
  };
}

function fitInto({ width, height }: Size, within: Size): Size | undefined {
  const scale = Math.min(within.width / width, within.height / height);
  if (scale >= 1) return;
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

const nameOf = (address: string) => address.slice(address.lastIndexOf('/') + 1);
