import {
  CryptoDigestAlgorithm,
  CryptoEncoding,
  digestStringAsync,
  getRandomValues,
} from 'expo-crypto';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** A text that nobody can guess, of letters that an address may hold. */
export const randomText = (length = 43) =>
  [...getRandomValues(new Uint8Array(length))].map((byte) => LETTERS[byte % 64]).join('');

/** The SHA-256 of a text, in base64 as an address may hold it. */
export async function sha256(text: string) {
  const encoding = CryptoEncoding.BASE64;
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding });
  return digest.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}
