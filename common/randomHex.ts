import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';

/** Random bytes that nobody can guess, as twice as many hex digits. A seeded test doesn't repeat them. */
export const randomHex = (bytes: number): string => bytesToHex(randomBytes(bytes));
