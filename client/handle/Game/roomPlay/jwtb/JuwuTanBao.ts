/*
 * Runs the treasure hunt's view from the grid of cells to the final result. Each reply is kept in
 * `_data` and uncovers one cell; for gold and the merman a score text then rises and coins fly off
 * before the total rolls up. Setting `Hp` draws the marks and also ends the game at zero: the
 * closing sign fades, the view closes and a result opens if anything was won. After a skull the
 * hit points wait for the 'JWTB_HP' event.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { JWTB_ENUM } from '@game/common/data/treasureHunt';
import { buildProto, CmdCode, type JuWuTanBaoClickRes } from '@game/common/proto';
import { range } from '@game/common/range';
import { act, bind, events, Label, Node, type Point, Prefab } from '@game/engine';
import { JuwuTanBaoItem } from './JuwuTanBaoItem';

const [ROWS, COLUMNS] = [3, 4];
const USUAL_HP = 3;
/** Where the hit points stand in the view. */
const HP_PLACE = { x: -170, y: 170 };
const COINS = 4;
/**
 * Rises by 50 while it fades, and then the node destroys itself, so `showScoreEff` need not keep
 * track of its texts.
 */
const RISE_AWAY = act.sequence(act.parallel(act.moveBy(0.75, { x: 0, y: 50 }), act.fadeOut(1)), act.destroySelf());

const shown = (score: number) => score * PropmultManager.MultRate;

/** The treasure hunt: twelve cells, to be turned until no hit point is left. */
export class JuwuTanBao extends WebsocketComponent {
  item = bind(Prefab);
  scorePre = bind(Prefab);
  coinPre = bind(Prefab);
  /** Its children are the marks of the hit points. */
  hp = bind(Node);
  score = bind(Node);
  effMask = bind(Node);
  gameOver = bind(Node);
  /** Holds "endPos", where the coins land. */
  coinLayer = bind(Node);

  /** The latest reply. */
  private _data = buildProto.JuWuTanBaoClickRes.create({});
  /**
   * The index is the server's `pos`, so the cells must be added in the order of the grid.
   */
  private readonly _totalItemObj: JuwuTanBaoItem[] = [];

  set Hp(left: number) {
    this.hp.children.forEach((mark, index) => (mark.active = index < left));
    // The visible sign also marks that the end has begun, so a second zero does not start it
    // again.
    if (left <= 0 && !this.gameOver.active) void this.end();
  }

  set Score({ totalScore, addScore }: { totalScore: number; addScore: number }) {
    // Rolls on from the former total: with a total of 500 of which 200 are new, it starts at 300
    // and adds 200, both times the rate.
    AnimationUtil.instance.playLabelRolling(
      this.score.component(Label),
      shown(totalScore - addScore),
      shown(addScore),
      1,
    );
  }

  override onLoad(): void {
    const hp = PopDataLayer.of(this, ViewConstantVals.JUWUTANBAO).data?.hp ?? 0;
    // A game under way goes on with its own count. Missing data or a 0 gives the usual three, as a
    // 0 passed on would end the game while it loads.
    this.Hp = hp > 0 ? hp : USUAL_HP;
    this.initTanBaoAwardItem();
    this.listen(CmdCode.JU_WU_TAN_BAO_CLICK, buildProto.JuWuTanBaoClickRes, this.uncover);
    events.on(ConstantVals.RECONNECT_RUN, this.reconectRun, this);
    events.on('JWTB_HP', this.setHp, this);
    events.on('JWTB_MASK', this.setMask, this);
    // What was found so far is the player's, however he leaves.
    this.whenDestroyed(GameUtil.queryUserScore);
  }

  initTanBaoAwardItem(): void {
    for (const index of range(0, ROWS * COLUMNS - 1)) {
      // Cells 0 to 3 go to layout1, 4 to 7 to layout2 and 8 to 11 to layout3; index 6, for
      // example, gives floor(6 / 4) + 1 = 2.
      const row = this.node.get(`awards/layout${Math.floor(index / COLUMNS) + 1}`);
      const cell = row.addChild(this.item.instantiate()).component(JuwuTanBaoItem);
      cell.PosIndex = index;
      this._totalItemObj.push(cell);
    }
    // The rows are laid out at the end of the frame.
    this.scheduleOnce(() => {
      for (const cell of this._totalItemObj) cell.HpPos = this.node.toWorld(HP_PLACE);
    }, 0);
  }

  showItemByPos(index: number, kind: JWTB_ENUM): Promise<void> {
    return this._totalItemObj[index].setAwardIcon(kind);
  }

  showScoreEff(index: number, score: number): void {
    const text = this.coinLayer.addChild(this.scorePre.instantiate());
    // The text hangs in the coin layer and not in the cell, so the cell's place has to be
    // converted.
    text.position = this.placeOf(index);
    text.component(Label).string = `+${shown(score)}`;
    text.run(RISE_AWAY);
  }

  async showCoinEff(index: number): Promise<void> {
    const { x, y } = this.placeOf(index);
    await Promise.all(
      range(0, COINS - 1).map(async serial => {
        // The four coins start a tenth of a second apart, in a row from 50 left of the cell's
        // place to 25 right of it.
        await this.wait(0.1 * serial);
        await this.creatCoin({ x: x - 50 + 25 * serial, y: y - 25 });
      }),
    );
    // Reached only when the last coin has landed, so sound and total come after the flight.
    MusicManger.playEffectById(Effect.COINLUORU);
    this.Score = { totalScore: this._data.totalScore, addScore: this._data.currentScore };
  }

  async creatCoin(start: Point): Promise<void> {
    const coin = Object.assign(this.coinLayer.addChild(this.coinPre.instantiate()), { position: start, scale: 0.35 });
    await coin.perform(act.sequence(act.delay(0.35), act.moveTo(0.5, this.coinLayer.get('endPos').position)));
    coin.destroy();
  }

  setHp(): void {
    // Shows the hit points of the latest reply, which `uncover` holds back for a skull.
    this.Hp = this._data.hp;
  }

  setMask(isShown: boolean): void {
    this.effMask.active = isShown;
  }

  reconectRun(): void {
    closeViews(ViewConstantVals.JUWUTANBAO);
  }

  clickCloseCb(): void {
    closeViews(ViewConstantVals.JUWUTANBAO);
  }

  private async uncover(reply: JuWuTanBaoClickRes): Promise<void> {
    const { pos, rs: kind, hp, currentScore } = reply;
    const cell = this._totalItemObj[pos];
    // A place outside the grid or a cell already turned is dropped before `_data` changes, so a
    // repeated reply neither shows nor counts twice.
    if (!cell || cell.isUncovered) return;
    // Stored before `Hp` is set, because a zero starts `end`, which takes the total from here.
    this._data = reply;
    if (kind !== JWTB_ENUM.SKULL) this.Hp = hp;
    await this.showItemByPos(pos, kind);
    // The view may have been closed while the cell turned, and then there is nothing left to draw
    // on. Kinds other than gold and the merman show no score.
    if (!this.isValid || (kind !== JWTB_ENUM.GOLD && kind !== JWTB_ENUM.MERMAN)) return;
    this.showScoreEff(pos, currentScore);
    await this.showCoinEff(pos);
  }

  private placeOf(index: number): Point {
    // Goes through world coordinates, since the cells lie in the rows and the coins in a layer of
    // their own.
    return this.coinLayer.fromWorld(this._totalItemObj[index].node.worldPosition);
  }

  private async end(): Promise<void> {
    this.gameOver.active = true;
    await this.gameOver.perform(act.sequence(act.delay(1), act.fadeOut(1)));
    // Read after the two seconds of the sign, so it is the total of the latest reply by then. A
    // total of 0 closes the view without a result.
    const { totalScore } = this._data;
    this.clickCloseCb();
    if (totalScore > 0) open(ViewConstantVals.JUWUTANBAO_RESULT, shown(totalScore));
  }
}
