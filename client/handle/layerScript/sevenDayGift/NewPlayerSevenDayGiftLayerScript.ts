/*
 * Shows the gift days as sliding cards and lets the player claim the one in front. The layer
 * listens for the page reply, asks for it, and rebuilds the cards whenever one arrives.
 * bringToFront then sets the positions, the arrows and the button together. A claim is credited
 * and shown by present, and whether another view takes over decides who ends the start-up gift.
 * Opened on the way back to the login, the same layer serves as a reminder of tomorrow.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isOn, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DayStatus, GIFT_DAYS, SEVEN_DAY_ACTIVITY } from '@game/common/data/welcomeGifts';
import { buildProto, CmdCode, type NewUserAwardsResp, type NewUserGetAwardResp } from '@game/common/proto';
import { act, bind, Button, type ClickEvent, ease, events, Label, Node, Prefab, RichText } from '@game/engine';
import { request } from '@game/client/util/Components/turn/request';
import { credit } from '../award/credit';
import { endStartUpGift } from '../award/endStartUpGift';
import { showItemInfo } from '../bag/ItemInfoLayerScript';
import { NewPlayerSevenDayGiftItem } from './NewPlayerSevenDayGiftItem';

/**
 * The front card lies at -90, the next one at 110 and the one before at -290, as poseOf works out.
 */
const FRONT_X = -90;
const PITCH = 200;
const SLIDE_SECONDS = 0.5;
const OUTLINES = { enabled: '#bc4a00', disabled: '#6a6a6a' };
const CAPTIONS: Record<number, string | undefined> = {
  [DayStatus.MISSED]: '已过期',
  [DayStatus.NOT_YET]: '不可领取',
  [DayStatus.CLAIMABLE]: '领 取',
  [DayStatus.CLAIMED]: '已领取',
};

/** The server's markup, whose parts have a size as well as a colour. */
const toRichText = (text: string) =>
  GameUtil.onGetRichText(text).replaceAll('</c>', '</c></size>').replaceAll(' fontSize', '><size');

/** A newcomer's seven gifts as a row of cards, one day in front. */
export class NewPlayerSevenDayGiftLayerScript extends WebsocketComponent {
  itemInfoPre = bind(Prefab);
  itemPre = bind(Prefab);
  awardItemPre = bind(Prefab);
  valueRich = bind(RichText);
  tipsLab = bind(Label);
  getAwardBtn = bind(Button);
  btnLab = bind(Label);
  leftBtn = bind(Node);
  rightBtn = bind(Node);
  awardNode = bind(Node);
  closeBtnNode = bind(Node);

  /**
   * A day counted from 1, not an array index, which is why statusInFront subtracts 1.
   */
  private _currIndex = 0;
  private _awardStatusArr: number[] = [];
  private _bBack = false;
  private _tomorrowDayIndex = 0;
  /**
   * Set when the claimed gift is shown by another view, which then has the duty of ending the
   * start-up gift.
   */
  private hasSequel = false;

  override start(): void {
    events.on(ConstantVals.SHOWACT501PROPINFO, this.itemInfoShow, this);
    // hasSequel is read at the moment of destruction, so a claim made in the meantime counts.
    // Without a sequel, closing this layer ends the gift.
    this.whenDestroyed(() => this.hasSequel || endStartUpGift());
    this._bBack = PopDataLayer.of(this, ViewConstantVals.NEWUSERSEVENDAYGIFT).data?.bBack ?? false;
    // Opening the reminder uses it up. A claim before the last day sets the flag again in present.
    if (this._bBack) GameUtil.globalDataInfo.bShowTomorrowSevenDayGift = false;
    // Registered before the request goes out, so that the reply can't be missed.
    this.listen(CmdCode.NEW_USER_SEVEN_DAY_PAGE_INFO, buildProto.NewUserAwardsResp, this.show);
    this.sendLoginMsg(CmdCode.NEW_USER_SEVEN_DAY_PAGE_INFO);
  }

  onClickBtn(_: ClickEvent, direction: 'left' | 'right'): void {
    // The day isn't clamped here: the arrows are hidden at both ends, which keeps it within the
    // row.
    this.bringToFront(this._currIndex + (direction === 'left' ? -1 : 1), SLIDE_SECONDS);
  }

  async onClickGetAward(): Promise<void> {
    // The claim button doubles as the reminder's "got it" button, which claims nothing and leaves.
    if (this.isReminding) return this.leaveHall();
    const claim = request(CmdCode.NEW_USER_SEVEN_DAY_AWARD, buildProto.NewUserGetAwardResp);
    // present stores hasSequel before the close destroys this layer, whose end reads it. A claim
    // that fails brings up the close button, as it may be hidden on the first day and the player
    // would be stuck.
    if (await playTurn(this, claim, { present: (_, reply) => (this.hasSequel = present(reply)) }))
      PopDataLayer.of(this).close();
    else this.closeBtnNode.active = true;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  itemInfoShow({ id }: { id: number }): void {
    showItemInfo(this.node, this.itemInfoPre, id);
  }

  private get isReminding(): boolean {
    return this._bBack && this._currIndex === this._tomorrowDayIndex && this.statusInFront === DayStatus.NOT_YET;
  }

  private get statusInFront(): number {
    return this._awardStatusArr[this._currIndex - 1];
  }

  private show({ valueDesc, tips, days, awardList }: NewUserAwardsResp): void {
    if (awardList.length === 0) {
      // The newcomer's week has ended while he looked.
      tell('活动已结束');
      return this.onClickClose();
    }
    this.valueRich.string = toRichText(valueDesc);
    this.tipsLab.string = tips;
    // Must be compared before the field is overwritten. If days stays 3, both sides are 4 and the
    // card in front stays there; when days turns to 4, 4 is compared with 5 and the new day comes
    // forward.
    const isSameDay = this._tomorrowDayIndex === days + 1;
    this._tomorrowDayIndex = days + 1;
    this._awardStatusArr = awardList.map(({ awardStatus }) => awardStatus);
    // On the first day the layer can't be closed while its gift is waiting to be claimed.
    this.closeBtnNode.active = days !== 1 || this._awardStatusArr[0] !== DayStatus.CLAIMABLE;
    this.awardNode.destroyAllChildren();
    awardList.forEach((day, index) => {
      const card = this.awardNode.addChild(this.itemPre.instantiate());
      card.component(NewPlayerSevenDayGiftItem).show(day, index + 1 - days, this.awardItemPre);
      // Cards are first laid out around today, so a reminder visibly slides from today to
      // tomorrow.
      Object.assign(card, poseOf(index + 1 - days));
    });
    if (isSameDay) this.bringToFront(this._currIndex, 0);
    else if (this._bBack) this.bringToFront(days + 1, SLIDE_SECONDS);
    else this.bringToFront(days, 0);
  }

  private bringToFront(day: number, seconds: number): void {
    this._currIndex = day;
    // Cards destroyed by show just before may still be in the list, and would shift the index by
    // which each card gets its day.
    const cards = this.awardNode.children.filter(({ isValid }) => isValid);
    cards.forEach((card, index) => {
      const { x, scale } = poseOf(index + 1 - day);
      // Ends a slide still running, or quick taps on the arrows would leave two moves pulling at
      // one card.
      card.stopAllActions();
      card.run(act.parallel(act.moveTo(seconds, { x, y: 0 }, ease.quadOut), act.scaleTo(seconds, scale)));
    });
    this.leftBtn.active = day > 1;
    this.rightBtn.active = day < this._awardStatusArr.length;
    const isEnabled = this.isReminding || this.statusInFront === DayStatus.CLAIMABLE;
    this.getAwardBtn.interactable = isEnabled;
    this.btnLab.string = this.isReminding ? '我知道了' : (CAPTIONS[this.statusInFront] ?? '');
    this.btnLab.outline = isEnabled ? OUTLINES.enabled : OUTLINES.disabled;
  }

  private leaveHall(): void {
    this.onClickClose();
    // If the switch is on and no phone is bound, a tip about binding opens in place of the return
    // to the login.
    if (isOn('room_bindPhone') && !GameUtil.userInfo.mobilePhone) open(ViewConstantVals.BACKLOGINBINDPHONETIPS);
    else events.emit(ConstantVals.BACKLOGIN);
  }
}

/** The place and size of the card that lies so many days after the one in front. */
const poseOf = (distance: number) => ({ x: FRONT_X + PITCH * distance, scale: distance === 0 ? 1 : 0.9 });

/** Credits the gift and shows it. False if no view shows it, whose end would end the gift. */
function present({ days, awards, gameRoom }: NewUserGetAwardResp): boolean {
  // The reminder for tomorrow is wanted after each claim but the last day's.
  Object.assign(GameUtil.globalDataInfo, { nSevenDayGiftIndex: days, bShowTomorrowSevenDayGift: days < GIFT_DAYS });
  credit(awards);
  events.emit(ConstantVals.NOTIFY_OPERATION_ACTICON_REDPOINT, SEVEN_DAY_ACTIVITY, false);
  const items = awards.map(({ id, count }) => ({ id, cnt: count }));
  const packageOfFirstDay = { awardList: awards, gameRoomID: gameRoom };
  // The first day has its own view, which is also given the room to enter. Later days use the
  // general item view, and only if there is something to show.
  if (days === 1)
    void PopLayerManger.popView(ViewConstantVals.SEVENDAYGIFTAWARDANI, packageOfFirstDay).then(endStartUpGift);
  else if (items.length > 0) open(ViewConstantVals.OPENITEM, { nUse: 0, items, bSevenGift: true });
  // The first day counts even without awards, because its view opens in any case. False is left
  // for a later day with none.
  return days === 1 || items.length > 0;
}
