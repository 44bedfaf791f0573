import { assets, type Element, JsonAsset, type Modules, moduleSource, Prefab } from '@game/engine';
import loginViews from '@game/assets/fish/new_login/login_two/series';

const prefabs: Modules<Element> = import.meta.glob<Element>(
  ['./scenes/{Welcome,Loading,Login}*.tsx', './fish/{login,new_login,common2/perfab}/*.tsx', '!**/*.test.tsx'],
  { base: '/assets', import: 'default' },
);
const documents = import.meta.glob<unknown>('./fish/new_login/*.json', { base: '/assets', import: 'default' });

/**
 * Tells the loader of what a player meets up to the login view. The list of all else grows with every feature, so it
 * is downloaded only when something from it is first asked for, and so is `otherArt`.
 */
export function registerEntrance(otherArt?: () => Promise<void>): void {
  assets.addSource(moduleSource(Prefab, { ...loginViews, ...prefabs }, Prefab.from));
  assets.addSource(moduleSource(JsonAsset, documents, json => new JsonAsset(json)));
  assets.defer(async () => {
    const [{ registerContent }] = await Promise.all([import('./registerContent'), otherArt?.()]);
    registerContent();
  });
}
