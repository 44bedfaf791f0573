import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type GameServerPropDropResp } from '@game/common/proto';
import { act, appState, bind, events, log, Node, type Point, Prefab, Sprite, type SpriteFrame } from '@game/engine';
import { ADDED_ON_DROP, getPropTime, scatteredAround, startPoint } from './drop/dropRules';
import { BUSY_ICON, FallIconItemView, FREE_ICON } from './drop/FallIconItemView';
import { playBomGold } from './drop/treasure';

/** An item that the prop table doesn't know. */
export interface DropPicture {
  path: string;
  name: string;
}

export interface DropOptions {
  /** How long the drop has waited already. */
  time?: number;
  /** Lets the icon start its prop's guide when it lands. */
  myself?: boolean;
  imgInfo?: DropPicture;
}

const PICTURED_ITEM = -1;
/** The spar fish's own show runs this long before its spar appears. */
const SPAR_SHOW_SECONDS = 4.5;
const SPAR_STAGGER = 0.05;

/** Each icon of a player's own props counts one. Beans are too many for that, so one icon names them all. */
function captionsOf(itemId: number, count: number, icons: number, imgInfo?: DropPicture): string[] {
  if (icons < 1) return [];
  const name = imgInfo?.name ?? BackpackManager.getPropNameForId(itemId);
  const isBeans = itemId === ConstantVals.PROPDATA_LUCKYSCORE && !imgInfo;
  if (imgInfo || (icons > 1 && !isBeans)) return Array<string>(icons).fill(`${name}x1`);
  return [...Array<string>(icons - 1).fill(''), `${name}x${awardCountText(itemId, count)}`];
}

/** The player owns them from now on. He may use them, or be told his whole backpack, before their icons appear. */
function countDrop({ propDrop, treasureUpdate }: GameServerPropDropResp): void {
  for (const { itmeId, count } of propDrop.flatMap(drop => drop.dropItem))
    if (ADDED_ON_DROP.has(itmeId)) BackpackManager.addBackPackCountAndRefresh(itmeId, count);
  for (const { id, count } of treasureUpdate?.toolsChange ?? [])
    if (!ADDED_ON_DROP.has(id)) BackpackManager.resetBackPackCountAndRefresh(id, count);
}

/** Shows the props that fish drop: icons pop out where the fish died and fly to the seat that won them. */
export class PropFallLayer extends WebsocketComponent {
  p_fallIcon = bind(Prefab);
  _propMoveEndPos: Record<'my' | 'other', Point> = { my: { x: 568, y: 24 }, other: { x: 426, y: 620 } };

  private readonly _maxShowGiveCont = 10;
  private readonly _propIconArray: Node[] = [];

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp, this.onPropDrop);
  }

  /** Only shows. Without a start point, or from (0, 0), the item appears anywhere in the sea. */
  dropItemAtPointToPoint(
    itemId: number,
    count: number,
    x: number | undefined,
    y: number | undefined,
    endX: number,
    endY: number,
    isMine: boolean,
    options: DropOptions = {},
  ): void {
    const from = startPoint(x, y);
    const to = { x: endX, y: endY };
    if (itemId === ConstantVals.PROPDATA_JINGSHI) {
      const dropSpar = () => this.dropJingShiEffect(count, from, to, isMine);
      if (options.time === 0) this.scheduleOnce(dropSpar, SPAR_SHOW_SECONDS);
      else void dropSpar();
      return;
    }
    const icons = isMine ? Math.min(count, this._maxShowGiveCont) : 1;
    void this.doDropItemAtPointToPoint(captionsOf(itemId, count, icons, options.imgInfo), itemId, from, to, options);
    if (isMine) MusicManger.playEffectById(Effect.PROPDROPTIPS);
  }

  showDropPropByImgPath(imgInfo: DropPicture, count: number, from: Point, { delayTime = 0 } = {}): void {
    const { my } = this._propMoveEndPos;
    const drop = () => this.dropItemAtPointToPoint(PICTURED_ITEM, count, from.x, from.y, my.x, my.y, true, { imgInfo });
    if (delayTime > 0) this.scheduleOnce(drop, delayTime);
    else drop();
  }

  showQmfdProp(itemId: number, count: number, from: Point, to: Point): void {
    this.dropItemAtPointToPoint(itemId, count, from.x, from.y, to.x, to.y, true);
  }

  getMoveEndPosCopy(): Record<'my' | 'other', Point> {
    const { my, other } = this._propMoveEndPos;
    return { my: { ...my }, other: { ...other } };
  }

  /** Resolves on arrival with the picture's node, which stays on the layer for the caller. */
  async moveItem(spriteFrame: SpriteFrame, from: Point, to: Point, seconds: number): Promise<Node> {
    const node = this.node.addChild(new Node('item'));
    node.addComponent(Sprite, { spriteFrame });
    node.position = from;
    await node.perform(act.moveTo(seconds, to));
    return node;
  }

  private onPropDrop(push: GameServerPropDropResp): void {
    const fishLayer = layers.fish();
    const [first] = push.propDrop;
    if (!fishLayer || !first) return;
    const { fishType, fishPos: from } = fishLayer.takePlaceOf(first.fishid) ?? {};
    const myself = GameUtil.isMyChair(push.charid);
    const to = myself ? this._propMoveEndPos.my : this._propMoveEndPos.other;

    if (myself) countDrop(push);
    else if (appState.hidden) return;

    const isSparFish = fishType === FISHNAMETYPE.JINGSHIFISH;
    if (isSparFish) void layers.effects()?.showJingShiFishEffect(first.dropItem[0]?.count ?? 0, push.charid);
    if (push.winScore > 0) playBomGold(this, push, fishLayer.getFishForFishId(first.fishid), to);

    const time = isSparFish ? 0 : getPropTime(fishType);
    this.scheduleOnce(() => {
      for (const { itmeId, count } of push.propDrop.flatMap(drop => drop.dropItem))
        this.dropItemAtPointToPoint(itmeId, count, from?.x, from?.y, to.x, to.y, myself, { time, myself });
    }, time);
  }

  /** One icon for each of the captions. */
  private async doDropItemAtPointToPoint(
    captions: string[],
    itemId: number,
    from: Point,
    to: Point,
    { imgInfo, myself }: DropOptions,
  ): Promise<void> {
    const item = BackpackManager.getItemInfoForID(itemId);
    // Beans are no prop, and have their name and icon all the same.
    const isKnown = imgInfo || item.sName || itemId === ConstantVals.PROPDATA_LUCKYSCORE;
    if (!isKnown) log.warn("doDropItemAtPointToPoint Can't Find Item", itemId);
    const picture = await (imgInfo
      ? this.loadSpriteFrame(imgInfo.path)
      : BackpackManager.getIconForItemId(this, itemId));
    if (!this.isValid) return;
    for (const caption of captions) {
      const icon = this.takeIcon(to, scatteredAround(from));
      icon.itemId = itemId;
      icon.isMe = myself;
      icon.dress(picture, caption, imgInfo !== undefined || item.nQuality > 0);
      icon.drop();
    }
  }

  /** Spar sprays out of the fish like a fountain, and its count goes on a wheel. */
  private async dropJingShiEffect(count: number, from: Point, to: Point, isMine: boolean): Promise<void> {
    const { chairId, chairIdOther } = GameUtil.userInfo;
    events.emit(
      ConstantVals.NOTIFY_SHOW_TURNTABLE,
      `晶石×${count}`,
      FISHNAMETYPE.JINGSHIFISH,
      isMine ? chairId : chairIdOther,
    );
    const picture = await BackpackManager.getIconForItemId(this, ConstantVals.PROPDATA_JINGSHI);
    if (!picture || !this.isValid) return;
    for (let place = 0; place < Math.min(count, this._maxShowGiveCont); place++) {
      const icon = this.takeIcon(to, from);
      const rest = scatteredAround(from);
      icon.isMe = undefined;
      icon.dress(picture, '', true);
      icon.node.opacity = 0;
      const arc = act.bezierTo(0.5, [from, { x: from.x, y: from.y + rest.y + 200 }, rest]);
      icon.node.run(
        act.sequence(
          act.delay(SPAR_STAGGER * place),
          act.show(),
          act.call(() => icon.drop()),
          arc,
        ),
      );
    }
  }

  private takeIcon(target: Point, position: Point): FallIconItemView {
    let node = this._propIconArray.find(icon => icon.name === FREE_ICON);
    if (!node) this._propIconArray.push((node = this.node.addChild(this.p_fallIcon.instantiate())));
    node.name = BUSY_ICON;
    node.active = true;
    node.position = position;
    return Object.assign(node.component(FallIconItemView), { dx: target.x, dy: target.y });
  }
}
