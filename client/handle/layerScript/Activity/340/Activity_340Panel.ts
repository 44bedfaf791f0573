/*
 * Runs the controls around the peg board: choosing and buying balls, launching one, and sliding
 * the side panel. The page reply fills in counts, prices and buckets, and `Vals.currentBallType`
 * decides which board is shown. A launch goes out from here, but its answer comes back as the
 * `runBallDown` event from the main view, upon which the sides move away until `ballRunEnd`. The
 * main view also owns the input block, which this class switches through `banClick`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { briefTip } from '@game/client/util/tips/briefTip';
import { score } from '@game/common/data/props';
import {
  buildProto,
  CmdCode,
  type TuFuQiuBall,
  type TuFuQiuBucket,
  type TuFuQiuMainPageResp,
} from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  type ClickEvent,
  ease,
  events,
  Label,
  Node,
  type Point,
  Skeleton,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { Activity340ConstanVals as Vals, boardOfChosenBall, playSound } from './Activity_340ConstanVals';

/**
 * Launcher taps within this time of an accepted one are ignored.
 */
const TAP_REST_SECONDS = 0.5;
const PANEL_SECONDS = 0.1;
const SIDE_SECONDS = 0.5;
const HOME: Point = { x: 0, y: 0 };
const PLAIN_BUCKET = 0;

/** The kinds of balls and their purchase, the launchers, and the buckets of the chosen kind. */
export class Activity_340Panel extends WebsocketComponent {
  p_panelNode = bind(Node);
  p_panelBg = bind(Node);
  p_panelMask = bind(Node);
  p_panelOpBtn = bind(Sprite);
  p_panelOpSpfAry = bindAll(SpriteFrame);
  p_goldUseLb = bind(Label);
  p_silverUseLb = bind(Label);
  p_copperUseLb = bind(Label);
  p_goldBuyLb = bind(Label);
  p_silverBuyLb = bind(Label);
  p_copperBuyLb = bind(Label);
  p_goldBtn = bind(Node);
  p_silverBtn = bind(Node);
  p_copperBtn = bind(Node);
  /** The launchers, and by kind of ball the frames of each and of its "hutou_jin". */
  p_ltNode = bindAll(Sprite);
  p_ltSpfAry = bindAll(SpriteFrame);
  p_ltGSpfAry = bindAll(SpriteFrame);
  /** Its children are the buckets, whose frames go by `bucketType`. */
  p_boxSp = bind(Node);
  p_boxSpf = bindAll(SpriteFrame);
  p_leftHideNode = bind(Node);
  p_rightHideNode = bind(Node);
  p_ltLightNode = bind(Animation);
  p_boxLightNode = bind(Skeleton);
  p_selectNode = bind(Node);

  /**
   * These numbers are also the positions in the launcher frames and in the tables of `Vals`, so
   * their order can't change alone.
   */
  private readonly _colorLvList = { gold: 0, silver: 1, copper: 2 };
  /**
   * The values double as positions in `p_panelOpSpfAry`.
   */
  private readonly _opStatusList = { opened: 1, closed: 0 };
  private readonly _hidePos = { x: 188, y: 0 };
  private readonly _showPos = { x: 0.2, y: 0 };
  private readonly _rightHidePos = { x: 258, y: 0 };
  private readonly _leftHidePos = { x: -200, y: 0 };
  /**
   * One x for each launcher, from left to right; launcher 2 is lit at -3.
   */
  private readonly _ltlightPos = [-169, -86, -3, 77, 161];
  private readonly lightY = 146;
  /** Opened means that the toggle would open the panel. */
  private _opStatus = this._opStatusList.opened;
  private _isClick = false;
  /**
   * True while the sides of the board move. Both `movePanel` and `animPlayingHideNode` do nothing
   * during that time.
   */
  private _animMovePlayingLocl = false;
  private _data: TuFuQiuMainPageResp | null = null;

  override onLoad(): void {
    this.p_panelBg.active = false;
    this.p_panelNode.position = this._hidePos;
    events.on(Vals.runBallDown, this.notifyRunBallDown, this);
    events.on(Vals.ballRunEnd, this.notifyBallRunEnd, this);
    events.on(Vals.playGoBoxLight, this.notifyPlayGoBoxLight, this);
    // The first page is asked for by `Activity_340Main`; here its reply is just received.
    this.listen(CmdCode.TU_FU_QIU_MAIN_PAGE, buildProto.TuFuQiuMainPageResp, this.refreshInfo);
  }

  glodBallClick({ target }: ClickEvent): void {
    this.choose(this._colorLvList.gold, target);
  }

  silverBallClick({ target }: ClickEvent): void {
    this.choose(this._colorLvList.silver, target);
  }

  copperBallClick({ target }: ClickEvent): void {
    this.choose(this._colorLvList.copper, target);
  }

  glodBuyClick(): void {
    this.buyBall(this._colorLvList.gold);
  }

  silverBuyClick(): void {
    this.buyBall(this._colorLvList.silver);
  }

  copperBuyClick(): void {
    this.buyBall(this._colorLvList.copper);
  }

  opPanelClick(): void {
    void this.movePanel();
  }

  onClickZheZhao(): void {
    void this.movePanel();
  }

  /**
   * `launcher` is a position counted from 0 and sent as text, while the server counts from 1: "2"
   * becomes `ballPos` 3.
   */
  ltClick(_event: ClickEvent, launcher: string): void {
    if (this._isClick) return;
    this._isClick = true;
    this.scheduleOnce(() => (this._isClick = false), TAP_REST_SECONDS);
    // Input is blocked before the count is checked, and released again below if the player has no
    // ball. After a draw it is the main view that releases it, once the prize has been shown.
    events.emit(Vals.banClick, true);
    const ball = this.ballOf(Vals.currentBallType);
    // Before the first page no count is known, so the draw is sent and its outcome left to the
    // reply.
    if (!ball || ball.userCount >= 1) return void this.launch(parseInt(launcher, 10) + 1);
    events.emit(Vals.banClick, false);
    briefTip('数量不足');
  }

  notifyRunBallDown(launcher: number): void {
    void this.animPlayingHideNode(true, launcher);
  }

  notifyBallRunEnd(): void {
    void this.animPlayingHideNode(false);
  }

  /**
   * `bucket` is used directly as a child's position, counted from 0. The one light node is moved
   * under that box, and its animation plays once.
   */
  notifyPlayGoBoxLight(bucket: number): void {
    const { node } = this.p_boxLightNode;
    const box = this.p_boxSp.children[bucket];
    box.component(Animation).play();
    node.x = box.x;
    node.active = true;
    this.p_boxLightNode.setAnimation(0, 'penfa', false);
  }

  private ballOf(kind: number): TuFuQiuBall | undefined {
    // Gold, kind 0, is the entry at index 2. Undefined before the first page.
    return this._data?.ballList.at(Vals.converLocalBallType(kind));
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.TU_FU_QIU_MAIN_PAGE);
  }

  /** The hub shows the prize once the ball has landed. If the hub is gone, the player is told of it here. */
  private async launch(ballPos: number): Promise<void> {
    // The server's number is not the list position: gold is sent as 3 but read at index 2.
    const draw = { ballPos, ballType: Vals.sendTypeConver[Vals.currentBallType], drawCount: 1 };
    const reply = await playTurn(
      this,
      request(CmdCode.TU_FU_QIU_DRAW, buildProto.TuFuQiuDrawResp, buildProto.TuFuQiuDrawReq, draw),
      {
        // While this panel lives, the award is left to the main view, which listens for the same
        // reply; showing it here too would announce it twice.
        present: (_, { addScore }) => this.isValid || GameUtil.showAward([score(addScore)]),
        // Without an answer it is unclear whether the ball was spent, so the page is asked for
        // again.
        refresh: wasAnswered => !wasAnswered && this.askPage(),
      },
    );
    // No reply means no fall and no prize, so nothing later would lift the block that `ltClick`
    // set.
    if (!reply) events.emit(Vals.banClick, false);
  }

  private buyBall(kind: number): void {
    const ball = this.ballOf(kind);
    if (!ball) return;
    // `ballType` comes from the page and is already the server's number, so it needs no
    // conversion.
    const { costItem: id, price: count, ballType } = ball;
    void playTurn(
      this,
      request(CmdCode.TU_FU_QIU_BUY, buildProto.TuFuQiuBuyResp, buildProto.TuFuQiuBuyReq, { ballType, buyCount: 1 }),
      {
        cost: { id, count, held: GameUtil.userInfo.giftCount, onShort: () => GameUtil.ticketInsufficientTips() },
        // Runs whether or not an answer came, since the counts shown are taken from the page
        // alone.
        refresh: () => this.askPage(),
      },
    );
  }

  private choose(kind: number, button: Node): void {
    // A single mark serves the three kinds, so it is hung on the button just chosen.
    button.addChild(this.p_selectNode, -1);
    this.refreshLtBox(kind);
  }

  private refreshInfo(page: TuFuQiuMainPageResp): void {
    const { gold, silver, copper } = Vals.serverBallType;
    // Has to be read before `_data` is replaced in the next line.
    const isFirst = !this._data;
    this._data = page;
    for (const { ballType, userCount, buyCount, price, costItem } of page.ballList) {
      // Keyed by the server's number, so the order of `ballList` doesn't matter here. A type
      // without an entry is skipped.
      const offer = {
        [gold]: { held: this.p_goldUseLb, gain: this.p_goldBuyLb, button: this.p_goldBtn, name: '金球' },
        [silver]: { held: this.p_silverUseLb, gain: this.p_silverBuyLb, button: this.p_silverBtn, name: '银球' },
        [copper]: { held: this.p_copperUseLb, gain: this.p_copperBuyLb, button: this.p_copperBtn, name: '铜球' },
      }[ballType];
      if (!offer) continue;
      offer.held.string = `${userCount}`;
      offer.gain.string = `${offer.name}x${buyCount}`;
      offer.button.get('ly/lb', Label).string = `${price}`;
      void BackpackManager.setSpriteFrameForItemId(this, costItem, offer.button.get('ly/quan', Sprite));
    }
    // A kind is picked for the player on the first page alone, and not if he has already chosen
    // silver or copper while waiting. Later pages, as after a purchase, keep his choice.
    if (isFirst && Vals.currentBallType === this._colorLvList.gold) this.chooseHeld();
    else this.refreshLtBox(Vals.currentBallType);
  }

  /** The dearest kind that the player has, since fish leave him copper balls alone. */
  private chooseHeld(): void {
    // Listed in the order of the kinds, so the position found is the kind itself.
    const labels = [this.p_goldUseLb, this.p_silverUseLb, this.p_copperUseLb];
    const held = labels.findIndex((_, kind) => (this.ballOf(kind)?.userCount ?? 0) > 0);
    // With 0 gold, 0 silver and 4 copper, `held` is 2, copper. With none at all it is -1, which
    // becomes gold.
    const kind = Math.max(held, this._colorLvList.gold);
    this.choose(kind, labels[kind].node.parent!);
  }

  private refreshLtBox(kind: number): void {
    // Stored before the check for data, so a choice made early still holds when the page arrives.
    // `boardOfChosenBall` below depends on it too.
    Vals.currentBallType = kind;
    for (const launcher of this.p_ltNode) {
      launcher.spriteFrame = this.p_ltSpfAry[kind];
      launcher.node.get('hutou_jin', Sprite).spriteFrame = this.p_ltGSpfAry[kind];
    }
    if (!this._data) return;
    events.emit(Vals.swtichBall, this._data.tagList);
    boardOfChosenBall(this._data.tagList)?.bucketList.forEach((bucket, index) => this.showBucket(index, bucket));
  }

  private showBucket(index: number, { bucketType, bucketScore }: TuFuQiuBucket): void {
    const box = this.p_boxSp.children.at(index);
    // The page may list more buckets than the board has boxes; the surplus is ignored.
    if (!box) return;
    const count = box.get('count', Label);
    box.get('sp', Sprite).spriteFrame = this.p_boxSpf[bucketType];
    count.string = getNumStrToInteger(PropmultManager.convertNumberByMultRate(bucketScore));
    // Buckets of another type are told by their picture, without a number.
    count.node.active = bucketType === PLAIN_BUCKET;
  }

  private async movePanel(): Promise<void> {
    if (this._animMovePlayingLocl) return;
    const { opened, closed } = this._opStatusList;
    const isComing = this._opStatus === opened;
    // The first press finds status 1, shows frame 1, stores 0 and slides the panel in; the next
    // shows frame 0 and slides it out.
    this.p_panelOpBtn.spriteFrame = this.p_panelOpSpfAry[this._opStatus];
    this._opStatus = isComing ? closed : opened;
    // The ground appears before the panel slides in and goes after it has slid out, so the panel
    // is never seen moving without it.
    if (isComing) this.showPanelGround(true);
    this.p_panelNode.stopAllActions();
    const place = isComing ? this._showPos : this._hidePos;
    await this.p_panelNode.perform(act.moveTo(PANEL_SECONDS, place, ease.rateInOut(0.3)));
    if (!isComing) this.showPanelGround(false);
  }

  private showPanelGround(isShown: boolean): void {
    this.p_panelBg.active = isShown;
    this.p_panelMask.active = isShown;
  }

  /** Clears the sides of the board for a fall, or brings them back. */
  private async animPlayingHideNode(isAway: boolean, launcher?: number): Promise<void> {
    if (this._animMovePlayingLocl) return;
    this._animMovePlayingLocl = true;
    this.p_selectNode.active = !isAway;
    // Launcher 0 is valid, so the test is for undefined. The light runs beside the slide and isn't
    // waited for.
    if (launcher !== undefined) void this.lightLauncher(launcher);
    this.p_leftHideNode.run(act.moveTo(SIDE_SECONDS, isAway ? this._leftHidePos : HOME));
    // Both sides take the same time, so waiting for the right one covers the left. The right side
    // rests at `_hidePos`, not at `HOME`.
    await this.p_rightHideNode.perform(act.moveTo(SIDE_SECONDS, isAway ? this._rightHidePos : this._hidePos));
    this._animMovePlayingLocl = false;
  }

  private async lightLauncher(launcher: number): Promise<void> {
    const { node } = this.p_ltLightNode;
    playSound('spit');
    this.p_ltNode[launcher].node.component(Animation).play();
    node.setPosition(this._ltlightPos[launcher], this.lightY);
    node.active = true;
    // The light stays visible just as long as its animation plays.
    await this.p_ltLightNode.perform();
    node.active = false;
  }
}
