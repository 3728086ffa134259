import { cbc } from '@noble/ciphers/aes.js';
import { host } from '../../engine';
import { settings } from '../settings';

const bytesOf = (text: string): Uint8Array => new TextEncoder().encode(text);

/** AES in CBC mode with PKCS#7 padding. */
function cipher() {
  const { cipherKey, cipherVector } = settings;
  if (!cipherKey || !cipherVector) throw new Error('The cipher has no key or no initialisation vector');
  return cbc(bytesOf(cipherKey), bytesOf(cipherVector));
}

/** Enciphers a text; the result is Base64. */
export const Encrypt = (text: string): string =>
  btoa(Array.from(cipher().encrypt(bytesOf(text)), (byte) => String.fromCharCode(byte)).join(''));

/** Gives back the text that `Encrypt` was given. */
export const Decrypt = (text: string): string =>
  new TextDecoder().decode(cipher().decrypt(Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0))));

/** Shows in the log that key and vector are good: a made-up record goes there and back. */
export function checkCipher(): void {
  const sample = { open_id: '1111', coin_num: 100, app_name: '111aaaa', trade_no: '1111112222223333344444' };
  const secret = Encrypt(JSON.stringify(sample));
  host.log('log', 1111111, secret, Decrypt(secret));
}
