import { settings } from '@game/client/settings';
import { ed25519 } from '@noble/curves/ed25519.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { breathe } from './breathe';
import { type Manifest, signedTextOf } from './manifest';

/** An old phone digests it within a few milliseconds. */
const PIECE_BYTES = 2 ** 17;

export async function hasDigest(bytes: Uint8Array | null, digest: string): Promise<boolean> {
  if (!bytes) return false;
  const hash = md5.create();
  for (let from = 0; from < bytes.length; from += PIECE_BYTES) {
    hash.update(bytes.subarray(from, from + PIECE_BYTES));
    await breathe();
  }
  return bytesToHex(hash.digest()) === digest.toLowerCase();
}

/** A build with the publisher's key demands a signature: otherwise a forger would just leave it out. */
export function isVouchedFor(text: string, signature: string | undefined): boolean {
  if (!signature) return !settings.updateKey;
  try {
    return ed25519.verify(hexToBytes(signature), utf8ToBytes(text), hexToBytes(settings.updateKey));
  } catch {
    return false;
  }
}

/** Anybody on the way can swap what travels in the clear. */
export const isProtected = (url: string) => url.startsWith('https://');

/** A manifest's digests are worth only as much as its signature or, without one, the way by which it came. */
export function isTrusted(manifest: Manifest, url: string): boolean {
  return isVouchedFor(signedTextOf(manifest), manifest.signature) && (Boolean(manifest.signature) || isProtected(url));
}
