import {
  assets,
  type Element,
  JsonAsset,
  type Modules,
  moduleSource,
  Prefab,
  type Score,
  scoreSource,
} from '@game/engine';

const prefabs = import.meta.glob<Element>(
  ['./**/*.tsx', '!./theme/**', '!**/parts/**', '!**/*.{test,bench}.tsx', '!**/samples.tsx'],
  {
    base: '/assets',
    import: 'default',
  },
);
const series = import.meta.glob<Modules<Element>>('./**/series.ts', {
  base: '/assets',
  import: 'default',
  eager: true,
});
const documents = import.meta.glob<unknown>('./**/*.json', { base: '/assets', import: 'default' });
const soundFiles = import.meta.glob<Record<string, Score>>('./**/sounds.ts', {
  base: '/assets',
  import: 'sounds',
  eager: true,
});

/** A sound's path is the folder of its `sounds.ts` and its name there. */
const scores = new Map(
  Object.entries(soundFiles).flatMap(([file, sounds]) =>
    Object.entries(sounds).map(
      ([name, score]) => [file.slice('./'.length).replace(/sounds\.ts$/, name), score] as const,
    ),
  ),
);

/** Tells the loader of every prefab, scene, JSON document and sound under `assets/`: in a browser and in tests alike. */
export function registerContent(): void {
  assets.addSource(moduleSource(Prefab, Object.assign({}, ...Object.values(series), prefabs), Prefab.from));
  assets.addSource(moduleSource(JsonAsset, documents, json => new JsonAsset(json)));
  assets.addSource(scoreSource(scores));
}
