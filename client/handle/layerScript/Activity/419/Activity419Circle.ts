/*
 * Lets the player throw rings at three rows of prizes and plays where they come down. onLoad
 * builds the 21 cells, the first page reply fills them, and later replies only refresh the counts.
 * A throw asks the server and then flies one ring for each place in the reply's bingo. Cells are
 * found by name, award_0 to award_20, so building, filling and landing must number them alike.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { rnd } from '@game/client/util/math/draws';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode, type FuTuTaoHuanPageResp } from '@game/common/proto';
import { act, bind, events, Label, type Node, type Point, Prefab, Toggle } from '@game/engine';
import { Activity419Config, Activity419SubMsgMap, Activity419ViewEnum } from './Act419Data';
import { ThrowPage } from './ThrowPage';

const _rowNum = 7;
/** The rows of prizes, the farthest first. */
const ROWS = [
  { first: { x: -252, y: 42 }, step: 83.5, scale: 0.7, landed: { x: 0.4, y: 0.4 } },
  { first: { x: -273, y: -45 }, step: 90, scale: 0.85, landed: { x: 0.45, y: 0.4 } },
  { first: { x: -305, y: -145 }, step: 100, scale: 1, landed: { x: 0.55, y: 0.4 } },
];

const _maxCircleNum = 100;
const _countFialeError = '圆梦环数量不足';

const START_JITTER = 20;
const LANDING_JITTER = 5;
/** A ring is that much smaller than its prize when it comes down. */
const RING_MARGIN = 0.2;
const [FLIGHT_SECONDS, SETTLE_SECONDS, REST_SECONDS] = [0.3, 0.05, 1];
/** Behind the prizes, and before the background. */
const BEHIND_PRIZES = -1;

/**
 * One amount goes to both axes, so the scatter runs along a diagonal.
 */
const shifted = ({ x, y }: Point, by: number): Point => ({ x: x + by, y: y + by });

/** Rings thrown over prizes: one, or up to a hundred at once. */
export class Activity419Circle extends ThrowPage<FuTuTaoHuanPageResp> {
  p_circleLb = bind(Label);
  p_rabbitLb = bind(Label);
  /** A ring, where the player holds it. */
  p_circleNode = bind(Prefab);
  p_awardNode = bind(Prefab);
  p_toggle = bind(Toggle);

  protected page = Activity419SubMsgMap[Activity419ViewEnum.CIRCLE];
  protected override afterTurn = [CmdCode.FUTU_TAOHUAN_PAGE, CmdCode.FUTU_MAIN_PAGE];

  private _initFirst = true;

  override onLoad(): void {
    super.onLoad();
    this.initAward();
  }

  oncClickSendCircle(): void {
    void this.sendCircle();
  }

  onClickGotoExchange(): void {
    events.emit(Activity419Config.SwitchToTag, Activity419ViewEnum.MALL);
  }

  onClickMoreCircle(): void {
    this.gotoTasks();
  }

  protected initView({ ring, rabbit, show }: FuTuTaoHuanPageResp): void {
    this.p_circleLb.string = String(ring);
    this.p_rabbitLb.string = String(rabbit);
    if (!this._initFirst) return;
    // The cells must exist by the first reply: the flag falls even when cellAt finds none, and the
    // prizes would then stay unset. Entries beyond the 21 cells are skipped.
    this._initFirst = false;
    show.forEach(({ awards: award }, index) => {
      const cell = this.cellAt(index)?.component(AwardIconComponent);
      if (award) cell?.setIconCustomCountPrefix(award.id, award.count, { prefix: 'x' });
    });
  }

  private initAward(): void {
    ROWS.forEach(({ first, step, scale }, row) => {
      for (let place = 0; place < _rowNum; place++) {
        const cell = this.node.addChild(this.p_awardNode.instantiate());
        cell.name = `award_${row * _rowNum + place}`;
        cell.setPosition(first.x + step * place, first.y);
        cell.setScale(scale, scale);
        cell.active = true;
      }
    });
  }

  private cellAt(index: number): Node | null {
    return this.node.child(`award_${index}`);
  }

  private async sendCircle(): Promise<void> {
    if (this.data && this.data.ring < 1) return this.hint(_countFialeError, false);
    const isSeries = this.p_toggle.isChecked;
    const throwing = this.playAndAsk(
      request(CmdCode.FUTU_TAOHUAN_AWARD, buildProto.FuTuTaoHuanAwardResp, buildProto.FuTuTaoHuanAwardReq, {
        type: Number(isSeries),
      }),
      { shield: this.p_maks, show: ({ bingo }) => this.sendCircleAnim(bingo) },
    );
    // Runs while the throw is still under way. From 30, a single ring shows 29 and a series shows
    // 0, since it may take up to 100. Only the label changes: data.ring isn't touched here, so a
    // throw without a reply can restore the label from it.
    this.p_circleLb.string = String(Math.max(0, Number(this.p_circleLb.string) - (isSeries ? _maxCircleNum : 1)));
    if (!(await throwing) && this.data) this.p_circleLb.string = String(this.data.ring);
  }

  private async sendCircleAnim(bingo: readonly number[]): Promise<void> {
    MusicManger.playEffectAt('fish/activity/419/toss');
    // Places count from 1 and cells from 0: place 8 is award_7, the first of the middle row. This
    // ends when the last ring is gone, or at once for an empty list.
    await Promise.all(bingo.map(place => this.throwRing(place - 1)));
  }

  private async throwRing(index: number): Promise<void> {
    const cell = this.cellAt(index);
    // Must stand before the lookup in ROWS, which has no entry for an index outside 0 to 20.
    if (!cell) return;
    const { scale, landed } = ROWS[Math.floor(index / _rowNum)];
    const ring = this.node.addChild(this.p_circleNode.instantiate());
    ring.position = shifted(ring.position, rnd(-START_JITTER, START_JITTER));
    const goal = shifted(cell.position, rnd(-LANDING_JITTER, LANDING_JITTER));
    // The zIndex drops only after the flight, so that the ring slips behind the prize on landing.
    // In the far row it shrinks to 0.7 - 0.2 = 0.5 before it takes its landed size.
    await ring.perform(
      act.sequence(
        act.parallel(act.moveTo(FLIGHT_SECONDS, goal), act.scaleTo(FLIGHT_SECONDS, scale - RING_MARGIN)),
        act.call(node => (node.zIndex = BEHIND_PRIZES)),
        act.scaleTo(SETTLE_SECONDS, landed),
        act.delay(REST_SECONDS),
      ),
    );
    ring.destroy();
  }
}
