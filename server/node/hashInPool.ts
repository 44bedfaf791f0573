import { scrypt } from 'node:crypto';
import type { Hasher } from '../accounts/password';

/** Hashes a password on one of Node.js's worker threads. */
export const hashInPool: Hasher = (secret, salt, { dkLen, ...cost }) =>
  new Promise((resolve, reject) =>
    scrypt(secret, salt, dkLen, cost, (error, key) => (error ? reject(error) : resolve(key))),
  );
