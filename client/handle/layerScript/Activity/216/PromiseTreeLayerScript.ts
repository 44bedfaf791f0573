/*
 * Draws the tree from the last page the server sent. wishInfoResp() stores that page and shows
 * either the running wish or the list; clicks read the stored wishes and open a pop-up, send a
 * request or lead to a room. Claiming and giving up go through settle(), which asks for the page
 * again, so the new state is drawn by wishInfoResp() and not by the click. Records take a path of
 * their own to the ticker.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DONE, WishStatus } from '@game/common/data/activity216';
import { NAMES_BY_MULTIPLE } from '@game/common/data/rooms';
import {
  buildProto,
  CmdCode,
  type CodeAndMessageResp,
  type RUserWishRecordResp,
  type UserWishRecord,
  type WishingItem,
  type WishingPageResp,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, escapeMarkup, Label, Node, ProgressBar, RichText, Sprite } from '@game/engine';
import { PromiseTreeMsgNotice } from './PromiseTreeMsgNotice';
import { wishRequest } from './wishes';

const ACT_TYPE = 216;
/**
 * Indexed by wishType, so the order matters: type 0 is 晶石成山 and type 2 is 豆豆大把.
 */
const WISH_NAMES = ['晶石成山', '弹头多多', '豆豆大把', '绿钻成堆'];
const RED = '#e33c00';

/**
 * A multiple that the table lacks gives a blank name, which keeps "undefined" out of the task
 * text.
 */
const roomNameOf = ({ gameRoom }: WishingItem) => NAMES_BY_MULTIPLE.get(gameRoom) ?? '';

/**
 * Only a failure needs words; a success shows when the page comes again.
 */
const giveUpResp = ({ code, message }: CodeAndMessageResp) => code === DONE || tell(message);

/**
 * A status other than OPEN and USED has neither picture nor text, so showWish() leaves the sprite
 * as it is and blanks the label.
 */
function lookOf({ wishStatus, wishType }: WishingItem) {
  if (wishStatus === WishStatus.OPEN) return { picture: 'tree_wish', text: WISH_NAMES[wishType], color: RED, edge: 0 };
  if (wishStatus === WishStatus.USED) return { picture: 'tree_wish1', text: '点击重置', color: '#ffff11', edge: 2 };
  return { color: '#000000', edge: 0 };
}

const taskText = (wish: WishingItem) =>
  `<color=#387f0d><size=22>在《${roomNameOf(wish)}》捕获"${wish.fishName}"</c>` +
  `<color=#ff4800><size=25> ${wish.needFishCount} </color><color=#387f0d><size=22>条</c>`;

function recordText({ nickname, itemId: id, itemCount: count }: UserWishRecord): string {
  const name = escapeMarkup(GameUtil.maskName(nickname));
  return (
    `<color=#ffffff>玩家</c><color=#ffff00>${name}</color><color=#ffffff>许愿成功,获得</c>` +
    `<color=#ffff00>${BackpackManager.getPropNameForId(id)}x<size=19>${awardCountText(id, count)}</size></color>` +
    '<color=#ffffff>!</c>'
  );
}

/** The wishing tree: its four wishes, or the task of the one that runs. Its pop-ups ask for its page too. */
export class PromiseTreeLayerScript extends WebsocketComponent {
  timeLab = bind(Label);
  /** Each has a "wishLab". */
  wishNodeArr = bindAll(Node);
  /**
   * Shown while no wish runs; giftNode takes its place while one does.
   */
  treeNode = bind(Node);
  giftNode = bind(Node);
  giftSp = bind(Sprite);
  giftCnt = bind(Label);
  giftTaskRich = bind(RichText);
  giftTaskPro = bind(ProgressBar);
  giftTaskLab = bind(Label);
  giftTimeLab = bind(Label);
  giftTimeFlag = bind(Label);
  getAwardLab = bind(Label);
  msgNoticeNode = bind(PromiseTreeMsgNotice);

  private _ruleStr = '';
  /**
   * Holds no more wishes than there are nodes. It is empty until the first page comes, and a click
   * finds nothing to act on until then.
   */
  private _wishList: readonly WishingItem[] = [];
  private _wishResetCardCnt = 0;

  /**
   * Worked out from the list at each use, so storing a new page is all it takes to change the
   * running wish.
   */
  private get running(): WishingItem | undefined {
    return this._wishList.find(wish => wish.wishStatus === WishStatus.RUNNING);
  }

  /** The running wish's fish are caught. */
  private get _bGetGift(): boolean {
    return this.running !== undefined && this.running.fishCountDone >= this.running.needFishCount;
  }

  /**
   * The first character of the room's name, such as 万 for 万炮房, which is the form GameUtil is given
   * to compare rooms and to travel.
   */
  private get _roomTye(): string {
    return this.running ? roomNameOf(this.running).charAt(0) : '';
  }

  /**
   * The listeners are set before start() sends its requests, so that no reply can arrive unheard.
   */
  override onLoad(): void {
    this.listen(CmdCode.WISHING_PAGE, buildProto.WishingPageResp, this.wishInfoResp);
    this.listen(CmdCode.WISHING_GET_RECORD, buildProto.RUserWishRecordResp, this.recordResp);
  }

  override start(): void {
    // Stays set for the life of the layer; onDestroy() clears it again.
    GameUtil.globalDataInfo.bActivityLayerShow = true;
    this.sendLoginMsg(CmdCode.WISHING_PAGE);
    this.sendLoginMsg(CmdCode.WISHING_GET_RECORD);
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.PROMISETREE.name, this);
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.bActivityLayerShow = false;
  }

  /**
   * The index comes as text from the button. One past the list gives undefined, and then nothing
   * opens, just as for a wish that is neither open nor used.
   */
  onClickWish(_event: ClickEvent, index: string): void {
    const wish = this._wishList.at(Number(index));
    if (wish?.wishStatus === WishStatus.OPEN) open(ViewConstantVals.PROMISETREEOPENWISH, { wishType: wish.wishType });
    if (wish?.wishStatus === WishStatus.USED)
      open(ViewConstantVals.PROMISETREERESET, { wishCnt: this._wishResetCardCnt, wishType: wish.wishType });
  }

  /**
   * One button with three outcomes: it claims when the fish are caught, tells the player to go on
   * when they already sit in the right room, and otherwise takes them there.
   */
  onClickGetAward(): void {
    // The wish is held from here to the reply, so the award paid is that of the wish claimed, even
    // if a new page replaces the list in between.
    const { running: wish, _roomTye: roomKind } = this;
    if (!wish) return;
    if (this._bGetGift) this.settle(CmdCode.WISHING_GET_AWARD, wish, reply => this.getAwardResp(reply, wish));
    else if (GameUtil.sitsIn(roomKind)) {
      tell('尚未达成领取条件,请完成任务后再领取!');
      // Auto fire may have finished the task since the page came.
      this.sendLoginMsg(CmdCode.WISHING_PAGE);
    } else GameUtil.goToGameRoomByName(roomKind);
  }

  onClickGiveUp(): void {
    // Fixed before the question opens, so a page that arrives while the player decides cannot
    // change which wish is given up.
    const { running } = this;
    if (!running) return;
    void ResourceLoadUtil.openTipsTwo({
      str: '放弃后任务进度清零，且不退还许愿次数，确认放弃？',
      okCall: () => this.settle(CmdCode.WISHING_GIVE_UP, running, giveUpResp),
    });
  }

  onClickRule(): void {
    open(ViewConstantVals.PROMISETREERULE, { type: 'promiseTree', ruleStr: this._ruleStr });
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.PROMISETREE);
  }

  /**
   * Passes over the awards that playTurn() offers; getAwardResp() takes the item and its count
   * from the wish it was handed.
   */
  private settle(cmd: number, { wishType }: WishingItem, onReply: (reply: CodeAndMessageResp) => void): void {
    void playTurn(this, wishRequest(cmd, wishType), {
      present: (_awards, reply) => onReply(reply),
      refresh: () => this.sendLoginMsg(CmdCode.WISHING_PAGE),
    });
  }

  private recordResp({ recordList }: RUserWishRecordResp): void {
    this.msgNoticeNode.addLines(recordList.map(recordText));
  }

  /**
   * Adds the item to the backpack the client keeps and then shows it. A refusal returns first, so
   * nothing is added for it.
   */
  private getAwardResp({ code, message }: CodeAndMessageResp, { itemId, itemCount }: WishingItem): void {
    if (code !== DONE) return tell(message);
    BackpackManager.addBackPackCountAndRefresh(itemId, itemCount);
    GameUtil.onShowAwardLayer([{ id: itemId, cnt: itemCount }]);
  }

  private wishInfoResp({ activityTime, playRule, resetCardCount, wishList }: WishingPageResp): void {
    this.timeLab.string = activityTime;
    this._ruleStr = playRule;
    this._wishResetCardCnt = resetCardCount;
    // Wishes past the last node are dropped, since showWish() below needs a node for each: with
    // four nodes, a fifth wish is left out.
    this._wishList = wishList.slice(0, this.wishNodeArr.length);
    // A wish made or paid may have changed the red point, so each page asks for it anew.
    GameUtil.sendNewRedPointReq(ACT_TYPE);
    const { running } = this;
    this.treeNode.active = !running;
    this.giftNode.active = Boolean(running);
    if (running) this.showGift(running);
    else this._wishList.forEach((wish, index) => this.showWish(this.wishNodeArr[index], wish));
  }

  private showWish(node: Node, wish: WishingItem): void {
    const { picture, text = '', color, edge } = lookOf(wish);
    const label = node.get('wishLab', Label);
    Object.assign(label, { string: text, outline: RED, outlineWidth: edge });
    label.node.color = color;
    if (picture) void this.loadSpriteFrame(`/fish/activity/216/${picture}`, node.component(Sprite));
  }

  private showGift(wish: WishingItem): void {
    const { itemId: id, itemCount: count, fishCountDone, needFishCount, awardExpireMinutes: minutes } = wish;
    void BackpackManager.setSpriteFrameForItemId(this, id, this.giftSp);
    this.giftCnt.string = `x${awardCountText(id, count)}`;
    this.giftTaskRich.string = taskText(wish);
    // The bar takes a share of 1: 30 of 120 fish give 0.25, with 30/120 on the label.
    this.giftTaskPro.progress = fishCountDone / needFishCount;
    this.giftTaskLab.string = `${fishCountDone}/${needFishCount}`;
    // The number and its unit are two labels, so both must switch at the same limit. 1440 minutes
    // show 24 小时 and 61 show 1 小时, but exactly 60 still show 60 分钟.
    countMinutes(this.giftTimeLab, minutes, left => `${left > 60 ? Math.floor(left / 60) : left}`);
    countMinutes(this.giftTimeFlag, minutes, left => (left > 60 ? '小时' : '分钟'));
    // Rests on the same test as onClickGetAward(), so that the caption tells what a press will do.
    this.getAwardLab.string = this._bGetGift ? '领取奖励' : '前往捕鱼';
  }
}
