import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { assets, type Sprite } from '@game/engine';
import { gameState } from './gameState';

/** A longer face is the address of a picture. */
const LONGEST_FACE_NUMBER = 4;

/** Fish kinds that share another's icon. */
const ICON_KINDS: Partial<Record<number, number>> = { 97: 88 };

/** Shows a face, given by its number or its address; without one, the player's own. */
export function newLoadHead(keeper: ResourceKeepComponent, sprite: Sprite, face?: string | number | null): void {
  const { faceIcon, wFaceID } = gameState.userInfo;
  const shown = String(face ?? '') || faceIcon || String(wFaceID);
  if (shown.length > LONGEST_FACE_NUMBER) loadRemoteSprite(sprite, shown);
  else loadHead(keeper, sprite, `touxiang_${shown}`);
}

export function loadHead(keeper: ResourceKeepComponent, sprite: Sprite, headName: string): void {
  void keeper.loadSpriteFrame(`fish/personal_data/res/${headName}`, sprite);
}

export function loadRemoteSprite(sprite: Sprite, address: string): void {
  void ResourceLoadUtil.loadSpriteFrameRemote(address, sprite);
}

/** Shows a head border, given by its picture or by id and stage; without one, the player's own. */
export function setHeadBorder(
  keeper: ResourceKeepComponent,
  sprite: Sprite,
  scale?: number | null,
  border: { img: string } | { id: number; stage: number } = gameState.userInfo.headIconBorder,
): void {
  void keeper.loadSpriteFrame(
    'img' in border ? border.img : `/fish/cannon/headBox/${border.id}_${border.stage}`,
    sprite,
  );
  if (scale) sprite.node.scale = scale;
}

export const fishIconOf = (kind: number): string =>
  `/fish/gameButton/gameTask/res/taskFish/fish_${ICON_KINDS[kind] ?? kind}`;

export function setSmallFishIcon(keeper: ResourceKeepComponent, sprite: Sprite, kind: number): void {
  void keeper.loadSpriteFrame(fishIconOf(kind), sprite);
}

/** The address of the file that holds the picture, which may be a whole sheet. */
export async function getImagePath(path: string): Promise<string | null> {
  const frame = await ResourceLoadUtil.loadSpriteFrame(path);
  return frame?.texture.source.label || null;
}

export function getResourFileIsExist(path: string): boolean {
  return assets.exists(path);
}
