/*
 * Greets the player with a card's daily award, claims it from the server and adds it to the
 * client's own counts at once, without waiting for the reply. The opener passes a key, under which
 * the session's data holds the card. The claim comes first, then the countdown and the drawing of
 * the awards. A reply for something else, or an error for this command, closes the view. A watch
 * outside the view covers a claim that is lost together with the connection.
 */
import { tellLoginServer } from '@game/client/util/gameutil/send';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { MonthCardUse } from '@game/client/util/records/sessionShapes';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { DailyGreeting } from '../DailyGreeting';

/** After so long, a player who has lost his line is back or logged out. */
const LONGEST_LOSS_SECONDS = 60;
const USE = { count: 1, operation: USE_OPERATION, version: 9, kv: ['DOVA#20160101'] };

/** Claims and shows a card's award of the day. The row's cells have a "name"; the last is for the wing's bonus. */
export class MonthCardUseLayerScript extends DailyGreeting {
  /** Where the icons fly. */
  bg = bind(Node);
  title = bind(Label);
  picture = bind(Sprite);
  weekPicture = bind(SpriteFrame);
  wingRatioLab = bind(Label);

  override start(): void {
    const card = GameUtil.globalDataInfo.monthUseData?.[PopDataLayer.of(this, ViewConstantVals.MONTHCARDUSE).data];
    if (!card) return this.close();
    this.claim(card);
    this.startCountDown();
    this.payOut(card);
    if (typeof card.daysRemaining === 'number') this.daysLab.string = String(card.daysRemaining);
    // What follows is for the week card only; any other card keeps the title and picture that the
    // view came with.
    if (card.itemId !== PropId.WEEK_CARD) return;
    this.title.string = '周卡奖励';
    this.picture.spriteFrame = this.weekPicture;
  }

  override onDestroy(): void {
    super.onDestroy();
    GameUtil.setPopViewAdListUnLock();
  }

  /**
   * Only the icons fly, not the whole cells, so they are collected from the cells before the row
   * is hidden.
   */
  protected takeOff() {
    const flyers = this.shownCells.map(cell => cell.get('icon'));
    this.row.node.active = false;
    return { flyers, home: this.bg.position };
  }

  private claim(card: MonthCardUse): void {
    // Cleared before the request goes out, so the session's record no longer marks the card as due
    // while the reply is pending.
    card.isUse = 0;
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageResp, ({ type, itemid }) => {
      if (type !== USE_OPERATION || itemid !== card.itemId) this.close();
    });
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => {
      if (cmd === CmdCode.LOGIN_PACK_ITEM_OPT) this.close();
    });
    this.sendLoginMsg(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq, { ...USE, itemid: card.itemId });
    askAgainIfLost();
  }

  private payOut({ award = {}, wingAddonRatio, wingAddonScore }: MonthCardUse): void {
    const cells = this.row.node.children;
    // The last cell is kept free for the wing's bonus, however many awards there are.
    const awardCells = cells.slice(0, -1);
    // Ids and counts become whole numbers, in order of id: an award of {"12": "3", "5": "100"}
    // fills the first cell with 100 of item 5 and the second with 3 of item 12.
    Object.entries(award)
      .map(entry => entry.map(value => Math.trunc(Number(value))))
      .sort(([a], [b]) => a - b)
      .forEach(([id, count], index) => give(id, count, awardCells.at(index)));
    // Written as a negated comparison so that a missing ratio, which compares as false, also ends
    // here.
    if (!(wingAddonRatio > 0)) return;
    give(PropId.SCORE, wingAddonScore, cells.at(-1));
    // `toFixed` rounds to two places and `Number` drops the trailing zeros: 0.125 gives "12.50"
    // and then 12.5%.
    this.wingRatioLab.string = `${Number((100 * wingAddonRatio).toFixed(2))}%`;
  }
}

/**
 * If the claim is lost with the line, asks the server whether the award is still due, and so brings the greeting again.
 */
function askAgainIfLost(): void {
  // A target of its own, not the view: the watch outlives a closed view, and `targetOff` removes
  // this listener without touching others for the same event.
  const watch = {};
  onceSettled(CmdCode.LOGIN_PACK_ITEM_OPT, LONGEST_LOSS_SECONDS, () => events.targetOff(watch));
  events.once(ConstantVals.LOGINSCUESS, () => tellLoginServer(CmdCode.QUERY_CLIENT_NEED), watch);
}

/**
 * The count is added before the cell is checked, so an award that finds no cell is still credited,
 * only not drawn.
 */
function give(id: number, count: number, cell?: Node): void {
  BackpackManager.addBackPackCountAndRefresh(id, count);
  if (!cell) return;
  cell.component(AwardIconComponent).setIcon(id, count);
  cell.get('name', Label).string = BackpackManager.getPropNameForId(id);
}
