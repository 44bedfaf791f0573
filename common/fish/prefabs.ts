import { classOfKind, FishClass, RED_FISH } from './kinds';

/** The kinds that are built anew each time: their scripts keep state, or their models are too large to keep. */
export const NEVER_POOLED: ReadonlySet<number> = new Set([
  23, 28, 71, 76, 89, 90, 94, 95, 96, 97, 112, 113, 114, 115, 134, 170, 173, 191, 9001, 9002,
]);
export const NEVER_RELEASED: ReadonlySet<number> = new Set([76, 90]);
/** Kinds that have a second prefab for the boss-play room. */
const BOSS_PLAY_VARIANTS: ReadonlySet<number> = new Set([18, 19, 21, 23, 70, 75]);

const SHARED_FRAMES: Partial<Record<FishClass, number>> = {
  [FishClass.ONEALLFISH]: 29,
  [FishClass.BLUEFISH]: 42,
  [FishClass.GREEFISH]: 52,
};

/** The kind whose prefab a kind uses: composites share a frame, and a red fish borrows from its small fish. */
export function prefabKindOf(kind: number): number {
  return RED_FISH.get(kind) ?? SHARED_FRAMES[classOfKind(kind)] ?? kind;
}

export function prefabPathOf(kind: number, inBossPlay = false): string {
  const prefabKind = prefabKindOf(kind);
  const suffix = inBossPlay && BOSS_PLAY_VARIANTS.has(prefabKind) ? '-bossPlay' : '';
  return `/fish/fish/fish${String(prefabKind).padStart(2, '0')}/fish${prefabKind}${suffix}`;
}

/** The names of a prefab's body and shadow nodes, and of their pictures in `FISH_PICTURES`. */
export const bodyNameOf = (kind: number): string => `fish${kind}_0`;
export const shadowNameOf = (kind: number): string => `fish${kind}_0s`;
/** The picture that lights the body when it is hit. */
export const glowNameOf = (kind: number): string => `fish${kind}_glow`;
export const FISH_PICTURES = '/fish/fish/res/';
export const SHADOW_OPACITY = 50;
