import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import type { AdIcon } from '@game/client/util/records/sessionShapes';
import type { LoginServerSideIcon } from '@game/common/proto';
import { log, type Node, Prefab, type SpriteFrame } from '@game/engine';
import type { HallPrefabNodes } from '../screen/HallPrefabNodes';
import { HallActIconListScript } from './HallActIconListScript';

/** Makes the icons for one reply. Once a newer reply has retired it, what is still loading comes to nothing. */
export class IconMaker {
  private isRetired = false;

  constructor(private readonly screen: HallPrefabNodes) {}

  get isCurrent(): boolean {
    return !this.isRetired && this.screen.isValid;
  }

  retire(): void {
    this.isRetired = true;
  }

  /** The common icon with the picture of the activity's type. */
  async plain(record: LoginServerSideIcon): Promise<Node | null> {
    const path = `/fish/room/act_Icon/act_${record.type}`;
    const picture = GameUtil.getResourFileIsExist(path) ? await this.screen.loadSpriteFrame(path) : null;
    if (!picture) log.warn('not finde act icon = ', record.type);
    const icon = this.withPicture(picture);
    icon?.showActivity(record);
    return icon?.node ?? null;
  }

  /** An icon with a prefab of its own, which may bring its own script. */
  async fromPrefab(path: string, record?: LoginServerSideIcon, scale = 1): Promise<Node | null> {
    const prefab = await this.screen.load(path, Prefab);
    if (!prefab) log.warn('not finde act icon = ', path);
    if (!prefab || !this.isCurrent) return null;
    const node = prefab.instantiate();
    node.scale = scale;
    if (record) node.getComponent(HallActIconListScript)?.showActivity(record);
    return node;
  }

  async advert({ game_icon_url, game_name, game_url }: AdIcon): Promise<Node | null> {
    const icon = this.withPicture(await ResourceLoadUtil.loadSpriteFrameRemote(game_icon_url));
    return icon && Object.assign(icon, { adName: game_name, adUrl: game_url }).node;
  }

  private withPicture(picture: SpriteFrame | null): HallActIconListScript | null {
    if (!picture || !this.isCurrent) return null;
    const icon = this.screen.actIconPre.instantiate().component(HallActIconListScript);
    icon.iconSp.spriteFrame = picture;
    return icon;
  }
}
