import type { FrameExt } from './FBMessage';

/** Runs with the target as `this`. */
export type FrameCallback<Target = object> = (
  this: Target,
  cmd: number,
  bytes: Uint8Array | null,
  target: Target,
  ext: FrameExt | null,
) => void;

/** One listener of one command. */
export class RegPack {
  hasHeard = false;

  constructor(
    readonly cmd: number,
    readonly target: object,
    readonly callBack: FrameCallback,
  ) {}
}
