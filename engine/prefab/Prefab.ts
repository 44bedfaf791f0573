import { Asset, type AssetKind, type Progress } from '../assets/Asset';
import { assets, withProgress } from '../assets/assets';
import { log } from '../core/log';
import type { Node } from '../core/Node';
import { registerComponents } from '../core/registry';
import { shapeOf } from './bind';
import { build, isAssetKind } from './build';
import { type Element, flatten, NodeElement, PieceElement } from './elements';

type ByKind<T> = Map<AssetKind, Map<unknown, T>>;

/** A node tree with every asset that it names at hand, so that instantiating it is synchronous. */
export class Prefab extends Asset {
  constructor(
    readonly element: NodeElement,
    private readonly named: ByKind<Asset | null>,
  ) {
    super();
    this.dependencies = [...named.values()].flatMap(byPath => [...byPath.values()]).filter(asset => asset !== null);
  }

  /** Loads the pictures, fonts and prefabs that the element names. */
  static async from(element: Element, progress?: Progress): Promise<Prefab> {
    const [root, ...others] = flatten(element);
    if (!(root instanceof NodeElement) || others.length > 0)
      throw new Error('A prefab is one node, with all else inside it');
    const named: ByKind<Asset | null> = new Map();
    collectReferences(root, named);
    const loads = [...named].flatMap(([kind, byPath]) =>
      [...byPath.keys()].map(async reference => byPath.set(reference, await loadNamed(reference, kind))),
    );
    await withProgress(loads, progress);
    return new Prefab(root, named);
  }

  /** The name of the root node. */
  get name(): string {
    return this.element.content.props.name ?? '';
  }

  /** A detached tree: its components have their fields and wait with `onLoad` until it joins the running tree. */
  instantiate(): Node {
    return build(this.element, (reference, kind) => this.named.get(kind)?.get(reference) ?? null);
  }
}

function collectReferences({ content: { components, children } }: NodeElement, into: ByKind<Asset | null>): void {
  for (const { type, fields } of components) {
    registerComponents(type);
    for (const [field, { type: kind }] of shapeOf(type).bindings) {
      if (!isAssetKind(kind) || !(field in fields)) continue;
      const references = into.get(kind) ?? new Map<unknown, null>();
      for (const reference of [fields[field]].flat()) references.set(reference, null);
      into.set(kind, references);
    }
  }
  for (const child of children) collectReferences(child, into);
}

async function loadNamed(reference: unknown, kind: AssetKind): Promise<Asset | null> {
  if (reference instanceof Asset) return reference;
  if (reference instanceof NodeElement || reference instanceof PieceElement) return Prefab.from(reference);
  const path = String(reference);
  if (path === '') return null;
  const asset = await assets.load(path, kind);
  if (asset) return asset;
  // A stand-in for a download that failed would stay in the cached prefab for the rest of the run.
  if (assets.exists(path, kind)) throw new Error(`Its ${kind.name} "${path}" did not arrive`);
  log.warn(`A prefab names the missing ${kind.name} "${path}"`);
  return assets.standIn(path, kind);
}
