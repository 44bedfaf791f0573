import { settings } from '@game/client/settings';
import {
  type Asset,
  type AssetKind,
  assets,
  AudioClip,
  log,
  type Node,
  Prefab,
  type Sprite,
  type SpriteFrame,
} from '@game/engine';
import { resLoader } from './ResLoader';
import { ResUtil } from './ResUtil';

const FISH_PICTURE_BOX = { width: 150, height: 70 };
const UNMEASURED_FISH_SCALE = 0.2;

export const loadPreToNode = resLoader.loadPreToNode.bind(resLoader);
export const loadSpriteFrame = resLoader.loadSpriteFrame.bind(resLoader);
export const loadResWithType = resLoader.loadResWithType.bind(resLoader);
export const pathToPrefab = resLoader.pathToPrefab.bind(resLoader);

/** The instance holds its own prefab, so the prefab can go when the instance does. */
export async function loadPreToNodeAutoRelease(path: string, parent?: Node | null): Promise<Node | null> {
  const prefab = await assets.load(path, Prefab);
  if (!prefab) {
    log.warn(`No Prefab at "${path}"`);
    return null;
  }
  const node = ResUtil.instantiate(prefab);
  return parent?.isValid ? parent.addChild(node) : node;
}

/** A picture from the web. What lies in the storage bucket is fetched through the download host. */
export function loadSpriteFrameRemote(url: string, sprite?: Sprite | null): Promise<SpriteFrame | null> {
  return resLoader.loadSpriteFrame(url.replace(settings.ossUrl, settings.cdnUrl), sprite);
}

/** Rejects with null when any asset of the folder can't be loaded. */
export async function loadResDirWithType<T extends Asset>(folder: string, kind: AssetKind<T>): Promise<T[]> {
  const loaded = await resLoader.loadDir(folder, kind);
  if (loaded.length === assets.list(kind, folder).length) return loaded;
  log.warn('加载目录失败!!!', folder);
  throw null;
}

export async function preloadAudioDir(folder: string): Promise<boolean> {
  await loadResDirWithType(folder, AudioClip);
  return true;
}

/** A fish of that kind, made small enough for a row of an activity's page. */
export async function getActivityViewFish(kind: number): Promise<Node> {
  const prefab = await pathToPrefab(`fish/fish/fish${String(kind).padStart(2, '0')}/fish${kind}`);
  const fish = prefab.instantiate();
  const body = fish.child(`fish${kind}_0`);
  const { width, height } = FISH_PICTURE_BOX;
  if (!body) fish.scale = UNMEASURED_FISH_SCALE;
  else fish.scale = body.width > width ? Math.min(width / body.width, height / body.height) : 1;
  return fish;
}
