import { randomHex } from '@game/common/randomHex';
import { scrypt } from '@noble/hashes/scrypt.js';
import { bytesToHex } from '@noble/hashes/utils.js';

/** What is kept of a password. The digest that clients send would let anyone log in, so it is never stored. */
export interface SealedPassword {
  salt: string;
  hash: string;
}

/** Light enough not to stall the rooms, which share the thread. */
const COST = { N: 2 ** 11, r: 8, p: 1 };

const hashOf = (digest: string, salt: string) => bytesToHex(scrypt(digest.toUpperCase(), salt, COST));

export function seal(digest: string): SealedPassword {
  const salt = randomHex(16);
  return { salt, hash: hashOf(digest, salt) };
}

export const matches = ({ salt, hash }: SealedPassword, digest: string): boolean => hashOf(digest, salt) === hash;
