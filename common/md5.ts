import { md5 as digest } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The MD5 digest of a text's UTF-8 bytes, as 32 lower-case hex digits. */
export function md5(text: string): string {
  return bytesToHex(digest(utf8ToBytes(text)));
}

/** The form in which the protocol carries passwords and derived accounts. */
export function md5Upper(text: string): string {
  return md5(text).toUpperCase();
}
