import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { dropStalePicture } from '@game/client/res/stalePictures';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { log, type Sprite } from '@game/engine';

/** What the shop had no picture for: it isn't asked again at each opening. */
const missing = new Set<string>();

/** Shows one of the shop's own pictures, or where there is none of that name, the prop's icon. */
export async function showGoodIcon(
  keeper: ResourceKeepComponent,
  sprite: Sprite,
  icon: string,
  propId: number,
): Promise<void> {
  const url = `${MySdk.ins.getActivityIconUrl()}/${encodeURIComponent(icon)}.png`;
  log.info('道具icon地址:', url);
  if (!missing.has(url)) {
    dropStalePicture(sprite, url);
    if (await sprite.showWhenLoaded(ResourceLoadUtil.loadSpriteFrameRemote(url))) return;
    missing.add(url);
  }
  await BackpackManager.setSpriteFrameForItemId(keeper, propId, sprite);
}
