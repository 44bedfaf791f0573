import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow } from '@game/client/util/math/serverTime';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { inTurn } from '@game/client/util/shorthands';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode, type GameServerRedPackInfoResp } from '@game/common/proto';
import { bind, events, Layout, Node, Prefab } from '@game/engine';
import { GameNotifyItemView } from './GameNotifyItemView';
import { _icon_patch, dropRedPack, notifyIconNamed, openRedPack, waitingRedPacks } from './notifyIcons';

const COUNTER = '/fish/gameNotify/GameRedPack/redPackNotify';
/** By red point, what waits as long as that is lit: a pack of the limited sale, and a daily or weekly task. */
const DUE_ICONS: Record<string, string> = {
  ACT_101: ConstantVals.GAME_NOTIFY_ICON_LIMIT,
  TASK: ConstantVals.GAME_NOTIFY_ICON_TASK,
};
const RED_PACK_CHECK_SECONDS = 1;
/** The `uid` of a red packet that opens without a tap, except in a contest, which a boss fight is as well. */
const OPENS_AT_ONCE = -1;

/** The strip of icons for what waits outside the fishing, and the slot of the red packets' counter. */
export class GameNotifyView extends WebsocketComponent {
  p_layout = bind(Layout);
  p_redPackNode = bind(Node);
  p_iconPrefab = bind(Prefab);
  /** The state of each icon, by name: 1 from when it is added, 0 once it is destroyed. */
  readonly _iconArray = new Map<string, number>();
  /** The red points that were lit when the bar last looked. */
  private readonly lit = new Set<string>();

  override onLoad(): void {
    const {
      GAME_NOTIFY_ICON_ARENA: arena,
      GAME_NOTIFY_ICON_GIFTSHOP: shop,
      GAME_NOTIFY_ICON_MALL: mail,
    } = ConstantVals;
    events.on(ConstantVals.GAME_NOTIFY_ADD_ICON, ({ name, data }) => this.addNotifyIcon(name, data), this);
    events.on(ConstantVals.GAME_NOTIFY_DELETE_ICON, ({ name }) => this.deleteNotifyIcon(name), this);
    events.on(ConstantVals.GAME_NOTIFY_ICON_REMOVE_ARRAY, ({ name }) => this.removeIconArray(name), this);
    events.on(ConstantVals.NOTIFY_REDPOINTREFRESH, key => key in DUE_ICONS && this.follow(key), this);
    this.listen(CmdCode.ARENA_LOGO_DISPLAY, null, () => this.announce(arena));
    this.listen(CmdCode.LOGIN_SERVER_ADVISE_CLIENT_MAIL, null, () => this.announce(mail));
    this.listen(CmdCode.GIFT_SHOP_EXCHANGE, buildProto.IsDisplayExchangeResp, it => this.announce(shop, it.isDisplay));
    this.listen(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp, this.receiveRedPack);
    this.checkRedPointValue();
    this.checkRedPacks();
  }

  override start(): void {
    this.schedule(this.checkRedPacks, RED_PACK_CHECK_SECONDS);
  }

  /** Each icon shows once at most. */
  addNotifyIcon(name: string, data?: unknown): void {
    const icon = notifyIconNamed(name);
    if (!icon || this.p_layout.node.child(name)) return;
    const node = this.p_iconPrefab.instantiate();
    node.name = name;
    Object.assign(node.component(GameNotifyItemView), { iconName: name, icon: icon.image, callBackData: data });
    this.p_layout.node.addChild(node, _icon_patch.indexOf(icon));
    this._iconArray.set(name, 1);
  }

  deleteNotifyIcon(name: string): void {
    this.p_layout.node.child(name)?.destroy();
  }

  removeIconArray(name: string): void {
    this._iconArray.set(name, 0);
  }

  async addRedPackIcon(): Promise<void> {
    await this.spawn(COUNTER, { parent: this.p_redPackNode, sameName: 'keep' });
    events.emit(ConstantVals.NOTIFY_GAME_REDPACK_CHANGE_NUM);
  }

  checkRedPointValue(): void {
    for (const key of Object.keys(DUE_ICONS)) this.follow(key);
  }

  /** Most of this comes due while the player fishes. An icon that he taps away stays away until the next time. */
  private follow(key: string): void {
    const isDue = RedPointManager.getRedPointByKey(key);
    if (isDue !== this.lit.has(key)) this.announce(DUE_ICONS[key], isDue);
    if (isDue) this.lit.add(key);
    else this.lit.delete(key);
  }

  /** Shows the icon if it is wanted and its switch is on, and otherwise takes it away. */
  private announce(name: string, isWanted = true): void {
    const feature = notifyIconNamed(name)?.feature;
    if (isWanted && (!feature || GameUtil.getFeatureShow(feature))) this.addNotifyIcon(name);
    else this.deleteNotifyIcon(name);
  }

  private receiveRedPack(packet: GameServerRedPackInfoResp): void {
    if (packet.uid === OPENS_AT_ONCE && !GameUtil.isInContest()) {
      const open = () => packet.endTime > serverNow() && openRedPack(packet);
      return inTurn(POPVIEW_MESSAGE_LIST_ENUM.REDPACK, open);
    }
    GameUtil.globalDataInfo.setRedPackData(packet);
    void this.addRedPackIcon();
    MusicManger.playEffectById(Effect.REDPACK);
  }

  /** Drops those that have expired, and counts the others. */
  private checkRedPacks(): void {
    const packets = waitingRedPacks();
    for (const { id } of packets.filter(({ endTime }) => endTime <= serverNow())) dropRedPack(id);
    if (packets.length > 0 && this.p_redPackNode.children.length === 0) void this.addRedPackIcon();
  }
}
