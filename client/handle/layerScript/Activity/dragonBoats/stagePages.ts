/*
 * Holds the shared logic of two milestone pages: one where tasks give dumplings that are eaten for
 * prizes, one where tasks raise a training meter. Subclasses supply the command codes, the red
 * point and the texts. The hooks here read the counter from the page data, build the claims and
 * draw what the base page doesn't, each time after the base has drawn its part. Both pages claim
 * through the same two request builders, with their own codes.
 */
import { amountText } from '@game/client/util/amountText';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { type Award, buildProto, type StageAward, type TrainPage, type XiangZongPage } from '@game/common/proto';
import { bind, Label, Node, Skeleton } from '@game/engine';
import { type CountedTask, MilestonePage } from '../kit/MilestonePage';

interface ClaimCommands {
  task: number;
  award: number;
}

/**
 * Nothing but the code differs between the events; the messages for request and reply are the
 * same.
 */
const taskClaim = (command: number, taskId: number) =>
  request(command, buildProto.CommonAwardResp, buildProto.TaskAwardReq, { taskId });
/**
 * A milestone is named by the amount it needs, not by its position: callers pass 200 for the one
 * that needs 200.
 */
const stageClaim = (command: number, sch: number) =>
  request(command, buildProto.CommonAwardResp, buildProto.SchAwardReq, { sch });

/** The last entry of the score; without one, 0. */
const scoreIn = (awards: readonly Award[]): number =>
  awards.findLast(({ id }) => id === ConstantVals.PROPDATA_LUCKYSCORE)?.count ?? 0;

/** Each task gives rice dumplings to eat, and each dumpling wins a prize. A pack unlocks the milestones. */
export abstract class DumplingPage extends MilestonePage<XiangZongPage> {
  /** Its children are the cells of the prizes. */
  p_leftAward = bind(Node);
  p_leftEatLb = bind(Label);
  p_buyBtn = bind(Node);
  /** How much of the score the pack holds. */
  p_coinLb = bind(Label);

  protected abstract readonly commands: ClaimCommands & { draw: number };
  protected abstract readonly redPoint: string;
  /** What the purchase's confirmation shows. */
  protected abstract readonly picture: string;
  protected override unit = '次';
  protected override litStates = [1, 4];

  /** What the first page listed: the pool stays as it was then. */
  private pool: readonly Award[] = [];

  protected abstract countsText(leftTimes: number, lotTimes: number): string;

  /**
   * The page doesn't wait for the draw here; what follows the reply is left to play.
   */
  onEatZongZi(): void {
    void this.play(request(this.commands.draw, buildProto.CommonAwardResp));
  }

  protected counterOf({ lotTimes }: XiangZongPage) {
    return lotTimes;
  }

  protected claimTask({ taskId }: CountedTask) {
    return taskClaim(this.commands.task, taskId);
  }

  protected claimStage({ need }: StageAward) {
    return stageClaim(this.commands.award, need);
  }

  protected override initView(data: XiangZongPage): void {
    super.initView(data);
    // Keeps the first award of each lottery. An empty list leaves the pool empty, so a later page
    // can still fill it.
    if (this.pool.length === 0) this.pool = data.lotteries.map(({ awards }) => awards[0]);
    GameUtil.setAwardIconPrefixComponent(this.p_leftAward.children, this.pool, { prefix: 'x' });
    this.p_leftEatLb.string = this.countsText(data.leftTimes, data.lotTimes);
    this.showPack(data);
  }

  private showPack({ lbId, lbState, rp }: XiangZongPage): void {
    // The state of the pack serves as the number bought out of 1, so a state of 1 means that it is
    // sold out.
    const offer = { currentBuyCnt: Number(lbState), maxBuyCnt: 1, img: this.picture };
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtn, lbId, offer);
    const pack = GameUtil.getGiftPackPropInfo(lbId);
    // Without data for the pack, the score and the red point stay as they were.
    if (!pack) return;
    this.p_coinLb.string = amountText(scoreIn(pack.awards));
    RedPointManager.setNodeVisibleByKey(this.redPoint, rp > 0);
  }
}

/** Each task brings the player on by itself, and the boat shows it. */
export abstract class TrainingPage extends MilestonePage<TrainPage> {
  p_currentLb = bind(Label);
  p_spine = bind(Skeleton);

  protected abstract readonly commands: ClaimCommands;
  protected abstract readonly redPoint: string;

  protected abstract gainText(amount: number): string;

  protected counterOf({ meter }: TrainPage) {
    return meter;
  }

  /**
   * The score is added after a comma only if the task pays one; at 0 the gain stands alone.
   */
  protected infoOf({ other, awards }: CountedTask) {
    const score = scoreIn(awards);
    return this.gainText(other) + (score > 0 ? `,${ConstantVals.SCORE_NAME}*${amountText(score)}` : '');
  }

  protected claimTask({ taskId }: CountedTask) {
    return taskClaim(this.commands.task, taskId);
  }

  protected claimStage({ need }: StageAward) {
    return stageClaim(this.commands.award, need);
  }

  /** The awards don't wait for the boat. */
  protected override onTaskDone(task: CountedTask): void {
    // The false means no loop: the animation runs once for a claim.
    void this.play(this.claimTask(task), { show: () => void this.p_spine.setAnimation(0, 'animation', false) });
  }

  protected override initView(data: TrainPage): void {
    super.initView(data);
    this.p_currentLb.string = `${data.meter}${this.unit}`;
    RedPointManager.setNodeVisibleByKey(this.redPoint, data.rp > 0);
  }
}
