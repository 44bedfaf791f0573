import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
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
  const picture = missing.has(url) ? null : await ResourceLoadUtil.loadSpriteFrameRemote(url, sprite);
  if (picture) return;
  missing.add(url);
  if (keeper.isValid) await BackpackManager.setSpriteFrameForItemId(keeper, propId, sprite);
}
