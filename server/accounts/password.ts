import { randomHex } from '@game/common/randomHex';
import { scrypt } from '@noble/hashes/scrypt.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { andThen, type Eventually } from '../core/eventually';

/** What is stored of a password. The digest that clients send is never stored, since it would let anyone log in. */
export interface SealedPassword {
  salt: string;
  hash: string;
}

/** The cost of a hash. The saved hashes depend on these values. */
const COST = { N: 2 ** 11, r: 8, p: 1, dkLen: 32 };

/** Computes scrypt. A hasher on another thread keeps logins from stalling the rooms. */
export type Hasher = (secret: string, salt: string, cost: typeof COST) => Eventually<Uint8Array>;

const hashOf = (digest: string, salt: string, hasher: Hasher = scrypt) =>
  andThen(hasher(digest.toUpperCase(), salt, COST), bytesToHex);

/** Seals a password's digest. Without a hasher this is done on the spot. */
export function seal(digest: string): SealedPassword;
export function seal(digest: string, hasher?: Hasher): Eventually<SealedPassword>;
export function seal(digest: string, hasher?: Hasher) {
  const salt = randomHex(16);
  return andThen(hashOf(digest, salt, hasher), hash => ({ salt, hash }));
}

export const matches = ({ salt, hash }: SealedPassword, digest: string, hasher?: Hasher): Eventually<boolean> =>
  andThen(hashOf(digest, salt, hasher), tried => tried === hash);
