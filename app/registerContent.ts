import { GameAutoFireProp } from '@game/client/handle/Game/btn/GameAutoFireProp';
import { SimplePaoMaDengBase } from '@game/client/handle/hall/marquee/SimplePaoMaDengBase';
import { services } from '@game/client/util/services';
import { assets, type Element, JsonAsset, type Modules, moduleSource, Prefab, scoreSource } from '@game/engine';
import { scoreHeads } from './scoreHeads';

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

/**
 * Tells the loader of every prefab, scene, JSON document and sound under `assets/`, and hands out the managers that only
 * the hall and the room need: in a browser and in tests alike.
 */
export function registerContent(): void {
  assets.addSource(moduleSource(Prefab, Object.assign({}, ...Object.values(series), prefabs), Prefab.from));
  assets.addSource(moduleSource(JsonAsset, documents, json => new JsonAsset(json)));
  assets.addSource(scoreSource(scoreHeads));
  services.GameAutoFireProp = GameAutoFireProp.getInstance();
  services.SimplePaoMaDengBase = SimplePaoMaDengBase;
}
