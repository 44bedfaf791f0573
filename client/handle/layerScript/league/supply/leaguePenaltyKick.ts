/*
 * Moves a light round a ring of prize cells to show a draw's result, then along the rows of rates
 * if the result was the pool. refreshPage stores the page and fills the labels, rates and cells
 * from it. onBtnProceed takes the cost from that stored page and passes drawShow to the inherited
 * claim as its show step. drawShow and runLight only present what the reply has already decided,
 * and renew asks for fresh figures after the turn.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { KICK_POOL, KICK_PRIZES } from '@game/common/data/league';
import type { Award } from '@game/common/data/props';
import {
  buildProto,
  CmdCode,
  type LeagueDuoBaoPage,
  type LeagueDuoBaoPrize,
  type LeagueDuoBaoResp,
} from '@game/common/proto';
import { Animation, bind, type ClickEvent, Label, log, Node, Prefab } from '@game/engine';
import { leagueProto } from './leagueProto';

/**
 * Seconds the light stays on a cell of the ring, on a row of the rates, and on its goal once it
 * has arrived.
 */
const RING_STEP = 0.02;
const RATE_STEP = 0.1;
const REST = 0.5;

/**
 * The weights are printed as percentages, so the list reads right only while they add up to 100.
 * It can't be called while the module is still loading, since nameOf is a const declared further
 * down.
 */
export const kickRule = (): string[] => [
  '1. 联赛期间参与点球夺宝，可赢取丰厚奖励。',
  '2. 点球机会来自联赛的其他玩法。',
  '3. 点击射门按钮即可射门，射中奖池格可按比例分得奖池。',
  '4. 场边列出了全部奖励，每次进球随机获得其中一种。',
  ...KICK_PRIZES.map(({ weight, ...prize }) => `${nameOf(prize)}：${weight}%`),
];

/**
 * The pool's id gets a fixed name instead of a look-up among the props.
 */
const nameOf = ({ id, count }: Award): string =>
  id === KICK_POOL ? '奖池' : `${BackpackManager.getPropNameForId(id)} ×${awardCountText(id, count)}`;

/** A draw on a ring of prizes. One cell leads on to a second run, for a share of the pool. */
export class leaguePenaltyKick extends leagueProto<LeagueDuoBaoPage> {
  pool = bind(Label);
  onceCost = bind(Label);
  tenCost = bind(Label);
  rate = bind(Node);
  ratePrefab = bind(Prefab);
  content = bind(Node);
  pitch = bind(Animation);

  protected override rule = kickRule();
  private serverData?: LeagueDuoBaoPage;

  /** A run that another tab has cut short must not go on when the page returns. */
  override onDisable(): void {
    this.unscheduleAll();
    this.pitch.reset();
  }

  /**
   * The button's data is the number of draws as text. Until a page with an item has come there is
   * no cost to state, so a click does nothing.
   */
  onBtnProceed(_event: ClickEvent, data: string): void {
    const [item, times] = [this.serverData?.item, Number(data)];
    if (!item) return;
    this.claim(
      request(CmdCode.XXLS_DUO_BAO_DO_DRAW, buildProto.LeagueDuoBaoResp, buildProto.LeagueDuoBaoReq, { times }),
      {
        cost: { id: item.id, count: times, held: item.count },
        show: reply => this.drawShow(reply),
      },
    );
  }

  override refreshPage(page: LeagueDuoBaoPage): void {
    const { bonusPool, item, onceCost, tenCost, luckyDrawRate, prizeList } = (this.serverData = page);
    this.pool.string = `${bonusPool * PropmultManager.MultRate}`;
    this.onceCost.string = `${countTextOf(item)}/${onceCost}`;
    this.tenCost.string = `${countTextOf(item)}/${tenCost}`;
    // Both looks of a row carry the same text, because the light only switches the yellow one on
    // and off. Yellow starts hidden, so no row stays lit from an earlier run.
    ensureChildren(this.rate, luckyDrawRate.length, this.ratePrefab, (row, index) => {
      for (const look of ['yellow', 'blue']) row.get(`${look}/count`, Label).string = `${luckyDrawRate[index]}%`;
      row.get('yellow').active = false;
    });
    const cells = this.content.children;
    if (prizeList.length > cells.length) log.warn('leaguePenaltyKick refreshPage prizeList too long!');
    // The ring has a fixed number of cells: surplus prizes are dropped after the warning, and with
    // fewer prizes the remaining cells are left as they were.
    prizeList.slice(0, cells.length).forEach((prize, index) => showPrize(cells[index], prize));
  }

  /** Only the first prize of ten is shown. */
  async drawShow({ prizeList }: LeagueDuoBaoResp): Promise<void> {
    const prize = prizeList.at(0);
    if (!prize) return;
    this.pitch.play(0);
    MusicManger.playEffectById(Effect.SGJROLLZONE);
    await this.runLight(
      this.content.children.map(cell => cell.get('fg')),
      prize.idx,
      RING_STEP,
    );
    if (prize.itemId !== KICK_POOL) return;
    // The last row is never drawn, and the light leaves it out.
    const rows = this.rate.children.filter(row => row.active).slice(0, -1);
    // For the pool, the count is not an amount but the index of the row at which the second run
    // stops.
    await this.runLight(
      rows.map(row => row.get('yellow')),
      prize.count,
      RATE_STEP,
    );
  }

  /**
   * Besides the page itself, the league's main page is asked for again after a turn.
   */
  protected override renew(): void {
    this.sendLoginMsg(CmdCode.XXLS_MAIN_PAGE);
    super.renew();
  }

  /** One lap, and then on to the goal. */
  private async runLight(lights: readonly Node[], goal: number, stepSeconds: number): Promise<void> {
    // The goal is a zero-based index. With 12 lights and goal 5 the steps run from 0 to 17, and 17
    // % 12 = 5 is the last one lit. The minimum keeps a large goal from adding more than one
    // further lap.
    for (let step = 0; step <= lights.length + Math.min(goal, lights.length); step++) {
      await this.wait(stepSeconds);
      lights.forEach((light, index) => (light.active = index === step % lights.length));
    }
    await this.wait(REST);
  }
}

/**
 * The pool shows its own node in the cell instead of an award icon, and the light is put out in
 * either case.
 */
function showPrize(cell: Node, { itemId, count }: LeagueDuoBaoPrize): void {
  cell.get('fg').active = false;
  cell.get('xy').active = itemId === KICK_POOL;
  if (itemId === KICK_POOL) cell.active = true;
  else cell.component(AwardIconComponent).setIcon(itemId, count);
}
