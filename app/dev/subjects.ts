import type { Sample, Samples } from '@game/assets/Sample';
import { assets, log, Node, normalizePath, Prefab, scenes } from '@game/engine';

const sampleFiles = import.meta.glob<Samples>('/assets/**/samples.{ts,tsx}', { import: 'samples' });

/** A file that doesn't load takes only its own samples away. */
async function loadSamples(): Promise<Samples> {
  const loads = Object.entries(sampleFiles).map(([file, load]) => load().catch(error => log.warn(`${file}:`, error)));
  return Object.assign({}, ...(await Promise.all(loads)));
}

/** The names of all that can be shown, by kind. */
export async function loadShelves(): Promise<Record<string, string[]>> {
  return { Samples: Object.keys(await loadSamples()), Prefabs: assets.list(Prefab) };
}

export async function showSubject(name: string, loggedIn: boolean): Promise<void> {
  const sample = await sampleFor(name);
  if (loggedIn || sample.loggedIn) throw new Error('login comes soon');
  else scenes.launch(new Node(), 'workbench');
  const node = sample.prefab ? await place(sample.prefab) : scenes.canvas!;
  await sample.show?.(node);
  await assets.idle();
}

async function sampleFor(name: string): Promise<Sample> {
  if (assets.exists(name, Prefab)) return { prefab: name };
  const sample = (await loadSamples())[name];
  if (!sample) throw new Error(`There is no sample, view or prefab "${name}"`);
  return sample;
}

async function place(path: string): Promise<Node> {
  const prefab = await assets.load(path, Prefab);
  if (!prefab) throw new Error(`The prefab "${path}" can't be loaded`);
  const node = prefab.instantiate();
  if (normalizePath(path).startsWith('scenes/')) scenes.launch(node, prefab.path.slice('scenes/'.length));
  else scenes.canvas!.addChild(node);
  return node;
}
