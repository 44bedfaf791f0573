import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { isWebAddress } from '@game/common/isWebAddress';
import { assets, type Sprite } from '@game/engine';
import { gameState } from './gameState';

/** Fish kinds that share another's icon. */
const ICON_KINDS: Partial<Record<number, number>> = { 97: 88 };

/** Shows a face, given by its number or its address; without one, the player's own. */
export function newLoadHead(keeper: ResourceKeepComponent, sprite: Sprite, face?: string | number | null): void {
  const { faceIcon, wFaceID } = gameState.userInfo;
  const given = String(face ?? '');
  if (!given) void showHead(keeper, sprite, faceIcon, wFaceID);
  else if (isWebAddress(given)) loadRemoteSprite(sprite, given);
  else loadHead(keeper, sprite, `touxiang_${given}`);
}

/** Shows a player's own photo, or where that can't be had, his built-in head. */
export async function showHead(
  keeper: ResourceKeepComponent,
  sprite: Sprite,
  photo: string,
  faceId: number,
): Promise<void> {
  // Players choose the address, so it must not name one of the game's own resources or a file.
  const isShown = isWebAddress(photo) && (await sprite.showWhenLoaded(ResourceLoadUtil.loadSpriteFrameRemote(photo)));
  if (!isShown) loadHead(keeper, sprite, `touxiang_${faceId}`);
}

export function loadHead(keeper: ResourceKeepComponent, sprite: Sprite, headName: string): void {
  void keeper.loadSpriteFrame(`fish/personal_data/res/${headName}`, sprite);
}

export function loadRemoteSprite(sprite: Sprite, address: string): void {
  void ResourceLoadUtil.loadSpriteFrameRemote(address, sprite);
}

export const vipBadge = (level: number): string => `/fish/common2/vip/vip${level}`;

/** Shows the badge of a VIP, and none for anybody else. */
export function showVip(keeper: ResourceKeepComponent, sprite: Sprite, level: number): void {
  sprite.node.active = level > 0;
  if (level > 0) void keeper.loadSpriteFrame(vipBadge(level), sprite);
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
