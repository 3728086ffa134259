import AES from 'crypto-js/aes';
import Utf8 from 'crypto-js/enc-utf8';
import { host } from '../../engine';
import { settings } from '../settings';

/** AES-128 in CBC mode with PKCS#7 padding, which are the library's defaults. */
function keyAndVector() {
  const { cipherKey, cipherVector } = settings;
  if (!cipherKey || !cipherVector) throw new Error('The cipher has no key or no initialisation vector');
  return [Utf8.parse(cipherKey), { iv: Utf8.parse(cipherVector) }] as const;
}

/** Enciphers a text; the result is Base64. */
export const Encrypt = (text: string): string => AES.encrypt(text, ...keyAndVector()).toString();

/** Gives back the text that `Encrypt` was given. */
export const Decrypt = (text: string): string => AES.decrypt(text, ...keyAndVector()).toString(Utf8);

/** Shows in the log that key and vector are good: a made-up record goes there and back. */
export function checkCipher(): void {
  const sample = { open_id: '1111', coin_num: 100, app_name: '111aaaa', trade_no: '1111112222223333344444' };
  const secret = Encrypt(JSON.stringify(sample));
  host.log('log', 1111111, secret, Decrypt(secret));
}
