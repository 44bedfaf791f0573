import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { dropStalePicture } from '@game/client/res/stalePictures';
import { type Node, scenes, type Sprite, type SpriteFrame } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { getValForKey } from '../gameutil/config';
import { addPropInfoPanel } from '../gameutil/infoNodes';
import { getItemInfoForID } from './catalogue';

const FALLBACK_ICON = 'Icon_99';

/** The prop that each sprite was last asked to show. */
const wantedProps = new WeakMap<Sprite, { propId: number; icon: Promise<SpriteFrame | null> }>();

function displayIdOf(propId: number): string {
  return propId === ConstantVals.PROPDATA_LUCKYSCORE ? String(propId) : getItemInfoForID(propId).sDisplayid;
}

export function getIconPath(displayId: string): string {
  return `/fish/bag/icon/${displayId}`;
}

/** The build may lack it: `getIconForItemId` has the fall-backs. */
export function getIconPathForItemId(propId: number): string {
  return getIconPath(displayIdOf(propId));
}

async function findIcon(keeper: ResourceKeepComponent, displayId: string): Promise<SpriteFrame | null> {
  if (!displayId) return null;
  const address = `${getValForKey(ConstantVals.WWWOSS)}/propIcon/${encodeURIComponent(displayId)}.png`;
  return (await keeper.loadSpriteFrame(getIconPath(displayId))) ?? ResourceLoadUtil.loadSpriteFrameRemote(address);
}

/** Looks in the build, then in the operator's storage; failing both, gives the picture for an unknown prop. */
export async function getIcon(keeper: ResourceKeepComponent, displayId: string): Promise<SpriteFrame | null> {
  return (await findIcon(keeper, displayId)) ?? keeper.loadSpriteFrame(getIconPath(FALLBACK_ICON));
}

export function getIconForItemId(keeper: ResourceKeepComponent, propId: number): Promise<SpriteFrame | null> {
  return getIcon(keeper, displayIdOf(propId));
}

/** A tap on a clickable icon describes the prop. */
export async function setSpriteFrameForItemId(
  keeper: ResourceKeepComponent,
  propId: number,
  sprite: Sprite,
  clickable = false,
): Promise<void> {
  if (clickable) describeOnTap(keeper, sprite.node, () => wantedProps.get(sprite)?.propId);
  const wanted = wantedProps.get(sprite);
  if (wanted && wanted.propId !== propId) dropStalePicture(sprite, getIconPathForItemId(propId));
  const request = wanted?.propId === propId ? wanted : { propId, icon: getIconForItemId(keeper, propId) };
  wantedProps.set(sprite, request);
  await sprite.showWhenLoaded(request.icon);
}

/** Call it when a clickable sprite is about to show something other than a prop. */
export function forgetShownProp(sprite: Sprite): void {
  wantedProps.delete(sprite);
}

export function stopDescribingOnTap({ node }: Sprite): void {
  node.off('touchEnd');
}

function describeOnTap(keeper: ResourceKeepComponent, node: Node, shownProp: () => number | undefined): void {
  if (node.hasListener('touchEnd')) return;
  node.on('touchEnd', () => {
    const propId = shownProp();
    if (propId && scenes.current) void addPropInfoPanel(keeper, scenes.current, propId);
  });
}
