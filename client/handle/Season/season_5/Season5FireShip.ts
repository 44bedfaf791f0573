/*
 * Draws lanes of ships from the server's page and lets the player send a ship or buy what it has
 * found. Both clicks end in a request through playTurn, whose refresh asks for the page again, and
 * initView then redraws the lanes from it. Records are sorted by type and matched with lanes by
 * position, so a click carries both, as "0_3". A run sets a lock that stops further runs and
 * purchases until the next page, or until the run is refused.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type SeasonHslyLibao,
  type SeasonHslyMainPageRes,
  type SeasonHslyRunRes,
} from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  Button,
  type ClickEvent,
  events,
  Handler,
  Label,
  Node,
  Prefab,
  Sprite,
} from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { SeasonActConfig } from '../season_1/SeasonOneData';
import { SeasonNames } from '../seasonNames';

const { PROPDATA_GIFTID, PROPDATA_LUCKYSCORE } = ConstantVals;
/**
 * Has to be tested by hand, since at(-1) would yield the last lane and not nothing.
 */
const NO_LANE = -1;
const UNKNOWN = '???万';

/** Where a lane's ship waits and where it arrives. */
const HARBOUR = { start: -310, end: 190 };
/**
 * The distance is the way from HARBOUR.start to HARBOUR.end, -310 + 500 = 190, so the page that
 * follows a run finds the ship where showLane puts it. Change them together.
 */
const SAIL = { seconds: 3, distance: 500, betweenCells: 0.7 };
const TIP_AT = { x: 651, y: 320 };
const COIN = { below: 20, rise: act.sequence(act.moveBy(0.25, { x: 0, y: 50 }), act.fadeOut(0.25)) };

const byType = (a: SeasonHslyLibao, b: SeasonHslyLibao) => a.type - b.type;
/** Fire ships: each burns the camps along its lane, and a price turns what it has found into beans. */
export class Season5FireShip extends WebsocketComponent {
  /** The lanes. */
  gifts = bind(Node);
  /** The amount that rises from a cell. */
  coin = bind(Prefab);
  /** A camp that goes up in flames. */
  fire = bind(Prefab);

  private _data?: SeasonHslyMainPageRes;
  private _curShipIndex = NO_LANE;
  /** From the request of a run until the next page. */
  private _shipState = false;

  override onLoad(): void {
    SeasonActConfig.LOGIN_GAMEROOM_TIMES++;
    this.listen(CmdCode.SEASON_HSLYC_MAIN_PAGE, buildProto.SeasonHslyMainPageRes, this.initView);
    this.askPage();
  }

  clickCloseCb(): void {
    closeViews(ViewConstantVals.SEASON_5_FIRESHIP);
  }

  initView(page: SeasonHslyMainPageRes): void {
    // Whatever the page was asked for, its arrival frees the lanes.
    this._shipState = false;
    events.emit(SeasonNames.SeasonEntranceIconRedPointEvent, false);
    // Sorts in place before the page is kept, because a click's position later indexes this same
    // list for the cost.
    page.libaos.sort(byType);
    this._data = page;
    this.gifts.children.forEach((lane, position) => {
      const state = page.libaos.at(position);
      if (state) this.showLane(lane, position, state);
    });
  }

  clickGotoCb({ target }: ClickEvent, place: string): void {
    GameUtil.unMadClick(target);
    if (this.isSailing()) return;
    const [position, type] = place.split('_').map(Number);
    // Set before the request goes out, so that a click during the wait for the reply already finds
    // the lanes locked.
    this._shipState = true;
    this._curShipIndex = position;
    void this.run(type);
  }

  clickBuyGift({ target }: ClickEvent, place: string): void {
    GameUtil.unMadClick(target);
    if (this.isSailing()) return;
    const [position, type] = place.split('_').map(Number);
    const cost = this._data?.libaos.at(position)?.buyCost;
    // A price in tickets is checked here and stops before a request is made. With another
    // currency, or before a page has come, the decision is left to the server.
    if (cost?.id === PROPDATA_GIFTID && GameUtil.userInfo.giftCount < cost.count)
      return GameUtil.ticketInsufficientTips();
    const purchase = roomRequest(CmdCode.SEASON_HSLYC_BUY, buildProto.SeasonHslyBuyRes, buildProto.SeasonHslyTypeReq, {
      type,
    });
    void playTurn(this, purchase, { refresh: () => this.askPage() });
  }

  showMoney(lane: Node, cell: number, score: number): void {
    const place = lane.get('awards').children[cell];
    const [fire, coin] = [this.fire.instantiate(), this.coin.instantiate()];
    // The cell lies under "awards" but the effects become children of the lane, so the cell's
    // world position is converted into the lane's own space.
    fire.position = coin.position = lane.fromWorld(place.worldPosition);
    lane.addChild(fire);
    void fire
      .component(Animation)
      .perform('burn')
      .then(() => fire.destroy());
    coin.component(Label).string = `+${score * PropmultManager.MultRate}`;
    coin.y -= COIN.below;
    lane.addChild(coin);
    coin.run(act.sequence(COIN.rise, act.destroySelf()));
    // Agrees with showLane, which also hides the cells that have a score, so the next page doesn't
    // bring the camp back.
    place.active = false;
  }

  async shipMoveCb(position: number, { score }: SeasonHslyRunRes): Promise<void> {
    const lane = this.gifts.children.at(position);
    if (position === NO_LANE || !lane) return;
    lane.get('awards').children.forEach((_, cell) => {
      // Asks whether the cell has an entry, not whether it is more than zero, so a score of 0
      // burns too. Cells 0 to 3 go off after 0.7, 1.4, 2.1 and 2.8 seconds, all within the 3
      // seconds of the voyage; a fifth would burn at 3.5, after the ship has arrived.
      if (cell in score)
        this.scheduleOnce(() => this.showMoney(lane, cell, score[cell]), SAIL.betweenCells * (cell + 1));
    });
    await lane.get('chuan').perform(act.moveBy(SAIL.seconds, { x: SAIL.distance, y: 0 }));
  }

  /** Its awards are only bought later, so the turn shows none. */
  private async run(type: number): Promise<void> {
    const run = roomRequest(CmdCode.SEASON_HSLYC_RUN, buildProto.SeasonHslyRunRes, buildProto.SeasonHslyTypeReq, {
      type,
    });
    const reply = await playTurn(this, run, {
      // The index is read when the reply is shown. It still names the right lane, since the lock
      // keeps another click from changing it.
      show: found => this.shipMoveCb(this._curShipIndex, found),
      refresh: () => this.askPage(),
    });
    // A ship that was refused doesn't sail, and no page follows.
    if (!reply) this._shipState = false;
  }

  private isSailing(): boolean {
    // Asking also shows the tip to wait, so call this once for a click and not as a plain test.
    if (this._shipState) void ResourceLoadUtil.openTipsSml('请等待片刻', { time: 2, pos1: TIP_AT });
    return this._shipState;
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.SEASON_HSLYC_MAIN_PAGE);
  }

  private showLane(lane: Node, position: number, { type, remainTimes, scores, buyCost }: SeasonHslyLibao): void {
    // Scores are the mark of a ship that has arrived and whose finds are still to be bought. They
    // decide the ship's place, the cells, the sum and which of the two buttons is seen.
    const hasSailed = scores.length > 0;
    lane.get('times/times', Label).string = `剩余:${remainTimes}次`;
    lane.get('chuan').x = hasSailed ? HARBOUR.end : HARBOUR.start;
    lane.get('awards').children.forEach((cell, index) => {
      void BackpackManager.setSpriteFrameForItemId(this, PROPDATA_LUCKYSCORE, cell.get('icon', Sprite));
      cell.active = !(index in scores);
    });
    // The sum has no initial value and would throw on an empty list, which hasSailed rules out.
    lane.get('all/cnt', Label).string = hasSailed ? amountText(scores.reduce((sum, score) => sum + score)) : UNKNOWN;

    const place = `${position}_${type}`;
    const [goto, buy] = [lane.get('state/goto', Button), lane.get('state/buyBtnPlus', BuyBtnPlus)];
    goto.node.active = !hasSailed;
    buy.node.active = hasSailed;
    goto.interactable = remainTimes > 0;
    // Bound anew with each page, because the type that belongs to this position comes from the
    // page.
    goto.onClick = Handler.of<Season5FireShip>(this, 'clickGotoCb', place);
    buy
      .setBtnIcon(buyCost?.id ?? 0)
      .setBtnTitle(countTextOf(buyCost))
      .setBtnInteractable(remainTimes > 0);
    buy.BtnComponet.onClick = Handler.of<Season5FireShip>(this, 'clickBuyGift', place);
  }
}
