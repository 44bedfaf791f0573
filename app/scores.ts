import type { Score } from '@game/engine';

const files = import.meta.glob<Record<string, Score>>('./**/sounds.ts', {
  base: '/assets',
  import: 'sounds',
  eager: true,
});

/** All sounds. The path of each is the folder of its `sounds.ts` and its name there. */
export const scores: ReadonlyMap<string, Score> = new Map(
  Object.entries(files).flatMap(([file, sounds]) =>
    Object.entries(sounds).map(
      ([name, score]) => [file.slice('./'.length).replace(/sounds\.ts$/, name), score] as const,
    ),
  ),
);
