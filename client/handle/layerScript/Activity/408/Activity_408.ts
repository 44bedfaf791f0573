/*
 * Runs a page on which three ships are sent out for a chosen length of time, sped up and emptied
 * on their return. Two replies feed it: the main page brings the counts and the states of all
 * ships, the ship reply brings the lengths, the time left and the awards of the chosen one. Player
 * actions go out through play, whose refresh asks for both again, so ship states come from the
 * server and are not guessed here. The fields ship, option and isUnfolded hold what the player has
 * chosen.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countDown } from '@game/client/util/Components/time/countDown';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { serverNow } from '@game/client/util/math/serverTime';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { open, tell } from '@game/client/util/shorthands';
import { Outcome, ShipStateEnum } from '@game/common/data/activity408';
import {
  buildProto,
  CmdCode,
  type ShenHaiTanXianMainPageResp,
  type ShenHaiTanXianShipInfoResp,
  type ShenHaiTanXianView,
} from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  contains,
  Label,
  Node,
  Prefab,
  RichText,
  Skeleton,
  Sprite,
  type TouchEvent,
} from '@game/engine';
import { Activity408Data, hoursText } from './Activity408Data';

const { EXPEDING, OVER } = ShipStateEnum;
const { tokenView, speedView, awardView, rankView } = Activity408Data;

export const rudderAnimationName = {
  idle: 'shenhaitanxian_idle',
  go: 'shenhaitanxian_cf',
  speed: 'shenhaitanxian_js',
  award: 'shenhaitanxian_lj',
};

/** The data of the page's buttons. */
export const ShipButton = {
  PREVIEW: '1',
  GO: '2',
  SPEED: '3',
  CLAIM: '4',
  TOKENS: '5',
  HOURGLASSES: '6',
  RANK: '7',
};

/** What no longer works once the expeditions are closed. */
const CLOSES: readonly string[] = [ShipButton.GO, ShipButton.SPEED, ShipButton.TOKENS, ShipButton.HOURGLASSES];

/** The place of the hourglasses among the four counts. */
const HOURGLASSES = '4';
/**
 * Rows hang downwards from 0, so unfolded rows 0, 1 and 2 stand at 0, -35 and -70.
 */
const OPTION_PITCH = 35;
const UNFOLD_SECONDS = 0.25;

/**
 * Picks one of three names by state; whatever is neither EXPEDING nor OVER counts as idle.
 */
const faceOf = (state: number, [idle, atSea, back]: readonly string[]) =>
  state === EXPEDING ? atSea : state === OVER ? back : idle;

/** Three ships on voyages that take hours: a page of the activity centre. */
export class Activity_408 extends WebsocketComponent {
  /** Small, middle and big tokens, and speed items. */
  counts = bindAll(Label);
  /** Each with its "state" and its "spine". */
  ships = bind(Node);
  shipChooseState = bindAll(Node);
  activityTime = bind(Label);
  redPoint = bind(Node);

  rule = bind(Node);
  ruleMask = bind(Node);
  ruleBox = bind(Node);
  ruleContent = bind(RichText);

  shipStatus = bind(Node);
  timeLeft = bind(Label);
  options = bind(Node);
  optionRow = bind(Prefab);
  arrow = bind(Node);

  earings = bind(Node);
  rudder = bind(Animation);
  rudderState = bind(Node);

  /**
   * Counts from 1, as in the requests, while the node arrays count from 0; option counts from 0.
   */
  private ship = 1;
  private option = 0;
  private isUnfolded = false;
  private boxId = 0;
  private main?: ShenHaiTanXianMainPageResp;
  private info?: ShenHaiTanXianShipInfoResp;
  private isClosed = false;
  /**
   * The clip last started on the wheel; isRudderBusy is true only for the go and speed clips.
   */
  private rudderClip = '';
  private isRudderBusy = false;
  /**
   * Does nothing until a voyage is counted, so initShipInfo may call it at any time.
   */
  private stopCount = () => {};

  override onLoad(): void {
    // The go and speed clips fall back to idle when they end; the others are not busy, so their
    // end changes nothing.
    this.rudder.setCompleteListener(() => {
      if (this.isRudderBusy) this.playRudderAnimationByState(rudderAnimationName.idle);
    });
    this.ruleMask.on('touchEnd', this.hideRuleIfBeside, this);
    this.listen(CmdCode.SHTX_MAIN_PAGE, buildProto.ShenHaiTanXianMainPageResp, this.initMainView);
    this.listen(CmdCode.SHTX_SHIP_INFO, buildProto.ShenHaiTanXianShipInfoResp, this.initShipInfo);
    this.refresh();
  }

  /** The page knows only of the chosen ship when she comes home. */
  override get showsOthers(): boolean {
    return this.shipStates.includes(EXPEDING);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    // Checked before the action is looked up; claiming, the preview and the ranking stay open
    // after the cut-off.
    if (CLOSES.includes(button) && this.lastDayHandle()) return;
    const actions: Record<string, () => void> = {
      [ShipButton.PREVIEW]: () => open(awardView, this.boxId),
      [ShipButton.GO]: () => this.go(),
      [ShipButton.SPEED]: () => void this.requestSpeedShip(this.ship),
      [ShipButton.CLAIM]: () => this.requestGetShipAward(this.ship),
      [ShipButton.TOKENS]: () => open(tokenView),
      [ShipButton.HOURGLASSES]: () => open(speedView),
      [ShipButton.RANK]: () => open(rankView),
    };
    actions[button]();
  }

  /** The plus buttons beside the counts. */
  clickAddCb({ target }: ClickEvent, count: string): void {
    GameUtil.unMadClick(target);
    if (!this.lastDayHandle()) open(count === HOURGLASSES ? speedView : tokenView);
  }

  clickShipCb({ target }: ClickEvent, type: string): void {
    GameUtil.unMadClick(target);
    if (Number(type) === this.ship) return;
    this.ship = Number(type);
    this.option = 0;
    // The last ship's lengths are not to be sent for this one.
    this.info = undefined;
    // Must be cleared before initShipExpedTime, which reads it to lay out the rows.
    this.isUnfolded = false;
    // An empty list removes the old rows until the reply comes. In the meantime go finds no
    // destination and does nothing.
    this.initShipExpedTime([]);
    this.requestShipInfo(this.ship);
  }

  clickArrowCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    void this.setArrowOptionCb(!this.isUnfolded);
  }

  clickOptionCb({ target }: ClickEvent, option: string): void {
    // While the list is folded, only the chosen row shows, and clicking it has nothing to choose.
    if (!this.isUnfolded) return;
    GameUtil.unMadClick(target);
    // Set before folding, because markFolded leaves only the row at this index visible.
    this.option = Number(option);
    this.initShipAward(this.info?.views.at(this.option));
    void this.setArrowOptionCb(false);
  }

  clickHelp(): void {
    this.rule.active = !this.rule.active;
  }

  // What the server tells

  private initMainView(main: ShenHaiTanXianMainPageResp): void {
    const { actTime, deadLine, endTime, playRule, taskRp } = main;
    this.main = main;
    // endTime is in seconds and is scaled to the milliseconds of serverNow. This is worked out
    // only when a main reply arrives, so it holds as of the last refresh.
    this.isClosed = serverNow() >= endTime * 1000;
    // deadLine is in minutes: 150 reads as "2小时30分钟", and 120 as "2小时" alone.
    const minutes = deadLine % 60;
    const cutOff = `${Math.floor(deadLine / 60)}小时${minutes ? `${minutes}分钟` : ''}`;
    this.activityTime.string = `活动时间:${actTime}(探险截止:活动结束前${cutOff})`;
    this.ruleContent.string = GameUtil.onGetRichText(playRule);
    this.redPoint.active = taskRp === 1;
    this.initVouchers(main);
    this.initShipState(main);
  }

  private initVouchers({ smallToken, midToken, bigToken, speedItem }: ShenHaiTanXianMainPageResp): void {
    const owned = [smallToken, midToken, bigToken, speedItem];
    this.counts.forEach((label, index) => (label.string = getNumStrKeepPointTwo(owned[index])));
  }

  /**
   * Small, middle, big: the same order as the children of ships, so one index serves both. It is
   * empty before the first main reply, which also makes showsOthers false.
   */
  private get shipStates(): number[] {
    return this.main ? [this.main.smallShip, this.main.midShip, this.main.bigShip] : [];
  }

  private initShipState({ taskRp }: ShenHaiTanXianMainPageResp): void {
    const states = this.shipStates;
    states.forEach((state, index) => {
      showOnly(this.ships.children[index].get('state'), faceOf(state, ['leisure', 'exped', 'over']));
      this.playShipSpineByState(state, index);
    });
    // The icon is lit by a task's red point or by any ship waiting to be emptied.
    lightActivityIcon(408, taskRp === 1 || states.includes(OVER));
  }

  private playShipSpineByState(state: number, index: number): void {
    const spine = this.ships.children[index].get('spine', Skeleton);
    const clip = state === EXPEDING ? 'move' : 'idle';
    // Starting the running clip again would make the ship jump at each refresh.
    if (spine.animation !== clip) spine.setAnimation(0, clip, true);
  }

  private initShipInfo(info: ShenHaiTanXianShipInfoResp): void {
    const { state, leftTime, views, awards } = info;
    this.info = info;
    showOnly(this.shipStatus, faceOf(state, ['chooseTime', 'expeding', 'over']));
    // The old count has to stop whatever the new state is; otherwise it would go on writing
    // timeLeft and ask for a refresh on behalf of a voyage no longer shown.
    this.stopCount();
    this.timeLeft.string = '';
    // leftTime is in milliseconds and the count runs in seconds: 5400000 becomes 5400, shown as
    // "1小时30分钟".
    if (state === EXPEDING) this.countVoyage(leftTime / 1000);
    this.initRudder(state);
    // Only an idle ship is offered lengths, and the haul shown is what the chosen length promises.
    // At sea or back, the list counts as folded and the haul is the ship's own awards.
    const isIdle = state !== EXPEDING && state !== OVER;
    if (isIdle) this.initShipExpedTime(views);
    else this.isUnfolded = false;
    this.initShipAward(isIdle ? views.at(this.option) : awards);
  }

  private countVoyage(from: number): void {
    const show = (left: number) => (this.timeLeft.string = `还剩:${hoursText(left)}`);
    // At the end both pages are asked for, since a return changes the ship's state as well as the
    // icon.
    this.stopCount = countDown(this, { from, show, onEnd: () => this.refresh() });
  }

  /** A list that the player has unfolded stays so; a folded one shows the length that is chosen. */
  private initShipExpedTime(views: readonly ShenHaiTanXianView[]): void {
    const { isUnfolded } = this;
    // Walks a copy, because destroying a row may change the children during the loop.
    for (const row of [...this.options.children]) row.destroy();
    this.markFolded(isUnfolded);
    views.forEach(({ minutes, costCount, costItem }, index) => {
      const row = this.optionRow.instantiate();
      // Lengths are shown in whole hours, rounded: 480 minutes reads as 8, and 90 would read as 2.
      row.get('time', Label).string = `${Math.round(minutes / 60)}小时`;
      row.get('cnt', Label).string = `x${costCount}`;
      void BackpackManager.setSpriteFrameForItemId(this, costItem, row.get('icon', Sprite));
      GameUtil.setButtonClickEvent<Activity_408>(row.component(Button), this, 'clickOptionCb', String(index));
      row.active = isUnfolded || index === this.option;
      // Folded rows all lie at 0, one upon another, and only the chosen one is active.
      row.y = isUnfolded ? -OPTION_PITCH * index : 0;
      this.options.addChild(row);
    });
  }

  private initShipAward(haul?: ShenHaiTanXianView | null): void {
    // A null or missing haul falls back to zeros, so the count reads "x0" and the preview id is 0.
    const { boxCount = 0, minScore = 0, maxScore = 0, boxId = 0 } = haul ?? {};
    this.earings.get('cnt', Label).string = `x${boxCount}`;
    this.earings.get('score', Label).string = `${amountText(minScore)}-${amountText(maxScore)}`;
    if (boxId) void BackpackManager.setSpriteFrameForItemId(this, boxId, this.earings.get('icon', Sprite));
    this.boxId = boxId;
  }

  /** A wheel that is being turned turns on, except that a ship which is back interrupts the rush home. */
  private initRudder(state: number): void {
    const { idle, speed, award } = rudderAnimationName;
    showOnly(this.rudderState, faceOf(state, ['goto', 'speed', 'over']));
    const isBack = state === OVER;
    // If the clip is left alone here, the complete listener set in onLoad brings the wheel back to
    // idle later.
    if (!this.isRudderBusy || (isBack && this.rudderClip === speed))
      this.playRudderAnimationByState(isBack ? award : idle);
  }

  private playRudderAnimationByState(clip: string): void {
    this.rudderClip = clip;
    this.isRudderBusy = clip === rudderAnimationName.go || clip === rudderAnimationName.speed;
    this.rudder.play(clip);
  }

  // The list of lengths

  private async setArrowOptionCb(unfolds: boolean): Promise<void> {
    this.arrow.scaleY = unfolds ? -1 : 1;
    const rows = this.options.children;
    await Promise.all(
      rows.map((row, index) => {
        row.active = true;
        return row.perform(act.moveTo(UNFOLD_SECONDS, { x: 0, y: unfolds ? -OPTION_PITCH * index : 0 }));
      }),
    );
    // The flag changes only once the rows have arrived, so a click on a row that is still
    // unfolding is ignored by clickOptionCb.
    this.markFolded(unfolds);
  }

  /**
   * Sets the flag, the arrow and the visible rows together, so that they cannot disagree.
   */
  private markFolded(isUnfolded: boolean): void {
    this.isUnfolded = isUnfolded;
    this.arrow.scaleY = isUnfolded ? -1 : 1;
    this.options.children.forEach((row, index) => (row.active = isUnfolded || index === this.option));
  }

  // What the player asks for

  private refresh(): void {
    this.sendLoginMsg(CmdCode.SHTX_MAIN_PAGE);
    this.requestShipInfo(this.ship);
  }

  private requestShipInfo(type: number): void {
    // The mark moves at once, without waiting for the reply: type 2 lights index 1.
    this.shipChooseState.forEach((mark, index) => (mark.active = index === type - 1));
    this.sendLoginMsg(CmdCode.SHTX_SHIP_INFO, buildProto.ShenHaiTanXianShipInfoReq, { type });
  }

  /**
   * Spares a request when the tokens are known to be too few. It needs both replies and does
   * nothing before they are there.
   */
  private go(): void {
    const { main } = this;
    const destination = this.info?.views.at(this.option);
    if (!destination || !main) return;
    // Each ship spends her own kind of token: ship 2 takes index 1, the middle ones.
    const owned = [main.smallToken, main.midToken, main.bigToken][this.ship - 1];
    // Having just enough will do: a cost of 3 with 3 owned sends the ship.
    if (destination.costCount > owned) open(tokenView, true);
    else void this.requestGoto(this.ship, this.option);
  }

  private async requestGoto(type: number, index: number): Promise<void> {
    const reply = await this.play(
      request(
        CmdCode.SHTX_SHIP_FORWARD,
        buildProto.ShenHaiTanXianShipForwardResp,
        buildProto.ShenHaiTanXianShipForwardReq,
        { type, index },
      ),
    );
    // The counts here may be out of date, so the server can still answer SHORT, which ends in the
    // same view. A null reply starts no animation.
    if (reply?.state === Outcome.SHORT) open(tokenView, true);
    else if (reply) this.turnRudder(rudderAnimationName.go, 'go');
  }

  /**
   * Unlike go, this checks no count beforehand and leaves it to the server to say that the speed
   * items have run out.
   */
  private async requestSpeedShip(type: number): Promise<void> {
    const reply = await this.play(
      request(CmdCode.SHTX_SHIP_SPEED, buildProto.ShenHaiTanXianShipSpeedResp, buildProto.ShenHaiTanXianShipSpeedReq, {
        type,
      }),
    );
    if (!reply) return;
    if (reply.state === Outcome.SHORT) return open(speedView, true);
    void ResourceLoadUtil.openTipsSml('加速成功', { isShielding: false, addNode: this.node, pos: { x: 0, y: -120 } });
    this.turnRudder(rudderAnimationName.speed, 'speed');
  }

  private requestGetShipAward(type: number): void {
    void this.play(
      request(CmdCode.SHTX_SHIP_AWARD, buildProto.ShenHaiTanXianShipAwardResp, buildProto.ShenHaiTanXianShipAwardReq, {
        type,
      }),
    );
  }

  /**
   * The one way out for going, speeding and claiming, so that each is given the same refresh of
   * both pages.
   */
  private play<Reply>(turn: Request<Reply>): Promise<Reply | null> {
    return playTurn(this, turn, { refresh: () => this.refresh() });
  }

  private turnRudder(clip: string, sound: string): void {
    MusicManger.playEffectAt(`fish/activity/408/${sound}`);
    this.playRudderAnimationByState(clip);
  }

  /** Tells whether it is too late, and says so. */
  private lastDayHandle(): boolean {
    if (this.isClosed) tell('探险已截止');
    return this.isClosed;
  }

  /**
   * A touch inside the box leaves the rule open, so it can be read and scrolled.
   */
  private hideRuleIfBeside({ point }: TouchEvent): void {
    if (!contains(this.ruleBox.worldBox, point)) this.rule.active = false;
  }
}
