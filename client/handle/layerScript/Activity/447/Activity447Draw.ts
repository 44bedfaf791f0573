import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { isCovered } from '@game/client/util/Components/turn/playTurn';
import { whenGiven } from '@game/client/util/Components/turn/whenGiven';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { type Award, buildProto, CmdCode, type DragonNewYearDrawPageRes, type DragonPool } from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  type ClickEvent,
  Label,
  List,
  Mask,
  Node,
  Sprite,
  SpriteFrame,
  type TouchEvent,
} from '@game/engine';
import { Activity447Config } from './Activity447Data';
import { BRUSH_RADIUS, CHECK_POINTS } from './checkPoints';
import { dragonOption } from './dragonOption';
import { DragonPlay } from './DragonPlay';

const { OPTID447, SubView } = Activity447Config;

/** A drawing that meets so many of them is lifelike, and is worth more. */
const LIFELIKE = 7;

/** What the reply says of a drawing that is not lifelike. */
const PLAIN = [1, 10];

interface PoolAward extends Award {
  isSpecial: boolean;
}

const awardsOf = (pool: DragonPool | null): PoolAward[] => [
  ...(pool?.superAward ?? []).map(award => ({ ...award, isSpecial: true })),
  ...(pool?.normalAward ?? []).map(award => ({ ...award, isSpecial: false })),
];

/** The player paints over a hidden dragon against the clock. */
export class Activity447Draw extends DragonPlay<DragonNewYearDrawPageRes> {
  /** Begins a drawing, and hands it in. One of them is shown. */
  p_btnNodeAry = bindAll(Node);
  p_useNode = bind(AwardIconComponent);
  p_costNodes = bind(AwardIconComponent);
  /** Its dragon shows where it is painted. */
  p_mask = bind(Mask);
  p_touchNode = bind(Node);
  p_timeTips = bind(Label);
  /** What a lifelike drawing can win, and what a plain one can. */
  p_lList = bind(List);
  p_rList = bind(List);
  /** The finished picture. */
  p_dragon = bind(Node);
  /** The ground of a cell in the left list, in the right one, and of a special award. */
  p_spf = bindAll(SpriteFrame);
  /** Covers all but the drawing while it lasts. */
  p_touming = bind(Node);
  p_lotteryNumPanel = bind(Node);
  p_lotteryNumLb = bind(Label);
  p_arrowNode = bind(Node);

  protected page = { cmdCode: CmdCode.DRAGON_DRAW_PAGE, resp: buildProto.DragonNewYearDrawPageRes };

  private readonly met = new Set<number>();
  private pools: [PoolAward[], PoolAward[]] = [[], []];
  private times = 1;
  /** From its first stroke until it is handed in: neither a purchase's page nor a refusal's ends it. */
  private hasDrawing = false;

  override onLoad(): void {
    for (const name of ['touchStart', 'touchMove', 'touchEnd'] as const) this.p_touchNode.on(name, this.paint, this);
    this.node.getOrAddComponent(TimerUtile).waitsForPlayer = true;
    super.onLoad();
  }

  onDraw(): void {
    if (!this.data || !this.canPay()) return;
    if (this.p_lotteryNumPanel.active) this.onClickShowNumPanel();
    this.met.clear();
    this.hasDrawing = true;
    this.setDrawing(true);
    this.p_mask.wipe();
    this.countDown(
      this.data.limitTime,
      left => (this.p_timeTips.string = `剩余画龙时间:${left}秒`),
      () => this.onSubmit(),
    );
  }

  /** Also at the end of the time. After a refusal, the same drawing can be handed in again. */
  onSubmit(): void {
    if (!this.getBankClick() && this.canPay()) void this.handIn();
  }

  onClickShowNumPanel(): void {
    if (this.p_touming.active) return;
    this.p_lotteryNumPanel.active = !this.p_lotteryNumPanel.active;
    this.p_arrowNode.scaleY *= -1;
  }

  onClickNum(_event: ClickEvent, times: string): void {
    this.times = Number(times);
    this.p_lotteryNumLb.string = this.times === 1 ? '画1次' : '画全部';
    this.p_costNodes.node.opacity = this.times === 1 ? 255 : 0;
    this.onClickShowNumPanel();
  }

  onOneListCall(row: Node, index: number): void {
    this.showAward(row, this.pools[0][index], this.p_spf[0]);
  }

  onTwoListCall(row: Node, index: number): void {
    this.showAward(row, this.pools[1][index], this.p_spf[1]);
  }

  protected initView({ superShow, normalShow, cost }: DragonNewYearDrawPageRes): void {
    this.pools = [awardsOf(superShow), awardsOf(normalShow)];
    [this.p_lList, this.p_rList].forEach((list, index) => (list.numItems = this.pools[index].length));
    this.p_useNode.setIconCustomCount(cost?.id, String(cost?.myCount));
    this.p_costNodes.setIconCustomCountPrefix(cost?.id, cost?.count, { prefix: 'x' });
    if (!this.hasDrawing) this.rest();
  }

  private canPay(): boolean {
    if (!this.data?.cost) return false;
    const cost = this.costOf(this.data.cost);
    if (!isCovered(cost)) this.tellShortage(cost.id);
    return isCovered(cost);
  }

  private showAward(row: Node, { id, count, isSpecial }: PoolAward, plain: SpriteFrame): void {
    row.component(Sprite).spriteFrame = isSpecial ? this.p_spf[2] : plain;
    row.get('award', AwardIconComponent).setIcon(id, count, true);
  }

  /** Forgets the drawing without a word on what it was worth, which the player hears with his other untold awards. */
  private forget(): void {
    this.hasDrawing = false;
    this.rest();
  }

  private showButton(shown: number): void {
    this.p_btnNodeAry.forEach((button, index) => (button.active = index === shown));
  }

  private rest(): void {
    this.showButton(0);
    this.p_dragon.active = true;
    this.p_dragon.opacity = 255;
  }

  private setDrawing(isDrawing: boolean): void {
    this.showButton(1);
    this.p_dragon.active = false;
    for (const node of [this.p_touchNode, this.p_mask.node, this.p_touming, this.p_timeTips.node.parent])
      if (node) node.active = isDrawing;
    this.node.getComponent(TimerUtile)?.stopTimer();
  }

  /** A point is met when it lies in the square at the upper right of a touch. */
  private paint({ point }: TouchEvent): void {
    this.p_mask.paint(this.p_mask.node.fromWorld(point), BRUSH_RADIUS);
    const isNear = (way: number) => way >= 0 && way <= BRUSH_RADIUS;
    const index = CHECK_POINTS.findIndex(([x, y]) => isNear(x - point.x) && isNear(y - point.y));
    if (index >= 0) this.met.add(index);
  }

  private async handIn(): Promise<void> {
    this.setBankClick(true);
    this.setDrawing(false);
    const onLost = whenGiven(this, this.data!.cost!, () => this.forget());
    await this.play(dragonOption(OPTID447.DRAW, this.times * (this.met.size >= LIFELIKE ? 2 : 1)), {
      show: () => this.playAnim(),
      present: (award, { params }) => {
        const str = PLAIN.includes(params) ? '平平无奇' : '惟妙惟肖';
        open(SubView.AWARDTIPS, { award, str, okCall: () => this.catchUp() });
      },
      onLost,
    });
    this.setBankClick(false);
  }

  private async playAnim(): Promise<void> {
    this.hasDrawing = false;
    this.p_dragon.active = true;
    this.p_dragon.opacity = 0;
    await this.p_dragon.perform(act.fadeIn(0.5));
    // The same strokes can't be handed in twice.
    this.showButton(0);
  }

  private catchUp(): void {
    GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
    if (this.isValid) this.refresh();
  }
}
