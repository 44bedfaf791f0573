import {
  type Asset,
  type AssetKind,
  type Component,
  type ComponentType,
  Font,
  log,
  type Node,
  Prefab,
  type Progress,
  type Sprite,
  SpriteFrame,
} from '@game/engine';
import { ResKeeper } from './ResKeeper';
import { placeInstance, type SpawnOptions } from './spawn';
import { dropStalePicture } from './stalePictures';

/** Rules for a child that bears the name of the prefab's root. */
export interface Placement {
  name?: string;
  /** The old child gives way. */
  only?: boolean;
  /** The old child stays, and the load rejects with null. */
  onlyCreate?: boolean;
}

export type LoadCallback<T> = (error: Error | null, asset?: T) => unknown;

/** The path last asked for each sprite. */
const wantedFrames = new WeakMap<Sprite, string>();

/** The base of nearly every component: whatever it loads, it holds until it is destroyed. */
export class ResourceKeepComponent extends ResKeeper {
  private _ADDDATA_: unknown;

  /**
   * Loads a prefab and adds an instance to a parent. Gives null, and makes nothing, when the load fails, when this
   * component or the parent has gone meanwhile, and when a child of the same name is kept.
   */
  async spawn(path: string, options: SpawnOptions = {}): Promise<Node | null> {
    const { parent = this.node } = options;
    const prefab = await this.loadOrLog(path, Prefab);
    return prefab && this.isValid && parent?.isValid ? placeInstance(prefab, parent, options) : null;
  }

  /** `spawn` for a prefab with a script on its root: `setup` gets the script, and so does the caller. */
  async spawnScript<T extends Component>(
    path: string,
    type: ComponentType<T> | string,
    options: SpawnOptions<T> = {},
  ): Promise<T | null> {
    const setup = (node: Node) => {
      const script = node.getComponent(type);
      if (!script) throw new Error(`"${path}" has no ${typeof type === 'string' ? type : type.name} on its root`);
      return options.setup?.(script);
    };
    const node = await this.spawn(path, { ...options, setup });
    return node?.getComponent(type) ?? null;
  }

  /** If several pictures are asked for one sprite, the last wins, and so does a picture that it is given meanwhile. */
  async loadSpriteFrame(path: string, sprite?: Sprite | null): Promise<SpriteFrame | null> {
    if (sprite) {
      if ((wantedFrames.get(sprite) ?? path) !== path) dropStalePicture(sprite, path);
      wantedFrames.set(sprite, path);
    }
    const loading = this.loadOrLog(path, SpriteFrame);
    await sprite?.showWhenLoaded(loading);
    return loading;
  }

  /** An atlas is a folder of pictures. */
  loadSpriteFrameAtlas(path: string, frameName: string): Promise<SpriteFrame | null> {
    return this.loadSpriteFrame(`${path}/${frameName}`);
  }

  /** Without a living parent the instance comes detached, and the caller adds or destroys it. Null if this has gone. */
  async loadPreToNode(path: string, parent?: Node | null, placement: Placement = {}): Promise<Node | null> {
    const namesake = () => (placement.name && parent?.child(placement.name)) || null;
    const isRefused = () => placement.onlyCreate && namesake();
    if (isRefused()) throw null;
    const prefab = await this.loadOrLog(path, Prefab);
    if (!prefab || !this.isValid) return null;
    if (!parent?.isValid) return prefab.instantiate();
    if (placement.only) namesake()?.destroy();
    if (isRefused()) throw null;
    return parent.addChild(prefab.instantiate());
  }

  loadPreToNodeAutoRelease(path: string, parent?: Node | null): Promise<Node | null> {
    return this.loadPreToNode(path, parent);
  }

  async loadPreToNodeProgress(path: string, progress: Progress): Promise<Node | null> {
    const prefab = await this.loadOrLog(path, Prefab, progress);
    return prefab && this.isValid ? prefab.instantiate() : null;
  }

  /** Rejects with null when the load fails. */
  async loadResWithType<T extends Asset>(path: string, kind: AssetKind<T>, callback?: LoadCallback<T>): Promise<T> {
    const asset = await this.load(path, kind);
    if (asset) {
      callback?.(null, asset);
      return asset;
    }
    log.warn('加载资源失败!!!', path);
    callback?.(new Error(`${kind.name} "${path}" can't be loaded`));
    throw null;
  }

  pathToPrefab(path: string): Promise<Prefab> {
    return this.loadResWithType(path, Prefab);
  }

  loadFont(path: string): Promise<Font> {
    return this.loadResWithType(path, Font);
  }

  /** What the maker of this node hands over before the node is added. */
  setAddData(data: unknown): void {
    this._ADDDATA_ = data;
  }

  getAddData<T = unknown>(): T {
    return this._ADDDATA_ as T;
  }

  private async loadOrLog<T extends Asset>(path: string, kind: AssetKind<T>, progress?: Progress): Promise<T | null> {
    const asset = await this.load(path, kind, progress);
    if (!asset) log.warn(`No ${kind.name} at "${path}"`);
    return asset;
  }
}
