import type { Sample, Samples } from '@game/assets/Sample';
import { viewForKey, ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { assets, log, Node, Prefab, scenes } from '@game/engine';
import type { Shelves } from './menu';
import { enterStage } from './stage';

const SCENES = 'scenes/';
const sampleFiles = import.meta.glob<Samples>('/assets/**/samples.{ts,tsx}', { import: 'samples' });

/** Loaded apart, so that a plain prefab can still be looked at while the client is broken. */
const loadClient = () => import('./client');

/** A file that doesn't load takes only its own samples away. */
async function loadSamples(): Promise<Samples> {
  const loads = Object.entries(sampleFiles).map(([file, load]) => load().catch(error => log.warn(`${file}:`, error)));
  return Object.assign({}, ...(await Promise.all(loads)));
}

/** The names of all that can be shown, by kind. */
export async function loadShelves(): Promise<Shelves> {
  const views = Object.entries(ViewConstantVals).filter(([, { path }]) => assets.exists(path, Prefab));
  const shelf = (names: string[]) => names.toSorted().map(name => ({ name }));
  return {
    Samples: shelf(Object.keys(await loadSamples())),
    Views: shelf(views.map(([key]) => key)),
    Prefabs: shelf(assets.list(Prefab)),
  };
}

export async function showSubject(name: string, loggedIn: boolean): Promise<void> {
  await loadClient().then(
    client => client.prepareClient(),
    error => log.warn('The client does not load:', error),
  );
  const sample = await sampleFor(name);
  scenes.launch(new Node(), 'workbench');
  if (sample.scenario) await enterStage(sample.scenario);
  if (loggedIn || sample.loggedIn || sample.scenario) await (await loadClient()).logIn();
  if (sample.scene) await (await loadClient()).enterScene(sample.scene, sample.room);
  const node = sample.prefab ? await place(sample.prefab) : scenes.canvas!;
  if (sample.view) void (await loadClient()).PopLayerManger.popView(sample.view, sample.data?.());
  await sample.show?.(node);
  await assets.idle();
}

async function sampleFor(name: string): Promise<Sample> {
  if (assets.exists(name, Prefab))
    return name.startsWith(SCENES) ? { scene: name.slice(SCENES.length) } : { prefab: name };
  const view = viewForKey(name);
  const samples = await loadSamples();
  // A view that belongs to one room, or shows what it is given, has nothing to show by itself.
  if (view) return Object.values(samples).find(it => it.view === view && (it.room || it.data)) ?? { view };
  const sample = samples[name];
  if (!sample) throw new Error(`There is no sample, view or prefab "${name}"`);
  return sample;
}

async function place(path: string): Promise<Node> {
  const prefab = await assets.load(path, Prefab);
  if (!prefab) throw new Error(`The prefab "${path}" can't be loaded`);
  return scenes.canvas!.addChild(prefab.instantiate());
}
