import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { resLoader } from '@game/client/res/ResLoader';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { JsonAsset, type Label, Node, Sprite, type SpriteFrame, Widget } from '@game/engine';

const FOLDER = 'fish/new_login/';
const TEXT_PIECES = 8;

/** A publisher's small print, and the name of its logo; empty for none. */
export async function readVersionInfo(logoType: number): Promise<{ text: string; logo: string } | null> {
  const table = await resLoader.load(`${FOLDER}ver`, JsonAsset);
  const entry = (table?.json as Partial<Record<number, string[]>> | undefined)?.[logoType];
  if (!entry) return null;
  const pieces = entry.slice(0, TEXT_PIECES).map(piece => ` ${piece}`);
  return { text: pieces.join(''), logo: entry[TEXT_PIECES] ?? '' };
}

/** A logo of the host's own goes before the named one. */
export function loadLogo(name: string): Promise<SpriteFrame | null> {
  const url = MySdk.ins.getLogoUrl();
  return url ? ResourceLoadUtil.loadSpriteFrameRemote(url) : ResourceLoadUtil.loadSpriteFrame(FOLDER + name);
}

export async function loadVersionInfo(logoType: number, label: Label, sprite?: Sprite | null): Promise<void> {
  const info = await readVersionInfo(logoType);
  if (info) label.string = info.text;
  if (!sprite?.isValid) return;
  const url = MySdk.ins.getLogoUrl();
  if (info?.logo) showLogo(sprite, await loadLogo(info.logo));
  else if (info) sprite.node.active = false;
  else if (url) await ResourceLoadUtil.loadSpriteFrameRemote(url, sprite);
}

/** The logo gets a node of its own, which a platform may move out from under its bar. */
function showLogo(holder: Sprite, spriteFrame: SpriteFrame | null): void {
  if (!holder.isValid) return;
  const logo = holder.node.addChild(new Node('logo'));
  logo.setSize(holder.node.width, holder.node.height);
  logo.addComponent(Sprite, { sizeMode: 'contain', spriteFrame });
  holder.enabled = false;
  PlatformAPI.instance.logoScale(logo, holder.node.getComponent(Widget));
  holder.node.active = true;
}
