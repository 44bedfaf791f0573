/*
 * Shows the report of a finished attempt and offers the way back to the hall or into another
 * attempt. The figures come from the view data and are revealed one after another, while the stars
 * and lights start their endless motion once the opening animation is over. Both buttons appear
 * when the last count is done. Going on sends a sign-up request, and its answer is what enters the
 * arena.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { act, Animation, bind, Button, Label, Node } from '@game/engine';
import { enterArena } from './arenaShared';

/**
 * Durations are written in frames of a sixtieth of a second, so a fade of 35 frames lasts about
 * 0.58 seconds.
 */
const FRAME = 1 / 60;
const BLINK = [act.fadeIn(35 * FRAME), act.fadeOut(35 * FRAME)];

const glide = (frames: number, x: number, y: number) => act.moveTo(frames * FRAME, { x, y });
/**
 * Rises ten units above the given point and sinks back to it, without end. In a sequence it has to
 * stand last, since nothing after it would run.
 */
const bob = (frames: number, x: number, y: number) =>
  act.forever(act.sequence(glide(frames, x, y + 10), glide(frames, x, y)));

/** The result of an attempt, revealed figure by figure. */
export class ArenaEndView extends WebsocketComponent {
  p_dayMaxScore = bind(Label);
  p_myRank = bind(Label);
  p_score = bind(Label);
  p_vip = bind(Label);
  p_level = bind(Label);
  p_count = bind(Label);
  p_thisScore = bind(Label);
  p_thisScoreSp = bind(Node);
  p_contiue = bind(Button);
  p_back = bind(Button);
  p_needProp = bind(Label);
  p_light_1 = bind(Node);
  p_light_2 = bind(Node);
  p_star_left = bind(Node);
  p_star_right = bind(Node);
  p_star_center = bind(Node);

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_ARENA_SIGN, buildProto.LoginServerArenaSignUpResp, this.reciveArenaSign);
    // Runs beside the reveal and does not hold it up. Without an Animation component the stars and
    // lights stay still.
    void this.node
      .getComponent(Animation)
      ?.perform(0)
      .then(() => this.isValid && this.runStarAnimation());
    void this.reveal(PopDataLayer.of(this, Views.ARENAGAMEENDVIEW).data.resp);
  }

  backClick(): void {
    GameUtil.gotoScene(ConstantVals.HALLSCENENAME);
  }

  contiueGame(): void {
    this.sendLoginMsg(CmdCode.LOGIN_ARENA_SIGN);
  }

  private reciveArenaSign(resp: Proto.LoginServerArenaSignUpResp): void {
    enterArena(resp);
  }

  /**
   * The order of the awaits is the order on screen: best score so far, the four parts, the total,
   * then the rank. A score equal to the old best is no record, because the comparison is strict.
   */
  private async reveal(report: Proto.LoginServerArenaReport): Promise<void> {
    const { lasthighscore, markscore, nextconsume } = report;
    const isRecord = markscore > lasthighscore;
    this.p_dayMaxScore.string = `${lasthighscore}`;
    await this.delay(this.p_score, report.basescore);
    await this.delay(this.p_vip, report.vipadd);
    await this.delay(this.p_level, report.leveladd);
    await this.delay(this.p_count, report.inoutadd);
    await this.countUp(this.p_thisScore, markscore, 10, 0.01);
    this.p_thisScoreSp.active = isRecord;
    if (isRecord) MusicManger.playEffectAt('fish/arena/prize');
    this.p_myRank.node.active = true;
    await this.countUp(this.p_myRank, report.rank, 3, 0.1);
    // The old best stays visible while the new total counts up, and is replaced after that.
    if (isRecord) this.p_dayMaxScore.string = `${markscore}`;
    this.p_back.node.active = this.p_contiue.node.active = true;
    // An empty cost text means no further attempt today: the button is shown but cannot be
    // pressed, and the label says so.
    this.p_contiue.interactable = nextconsume !== '';
    this.p_needProp.string = nextconsume ? `需(${nextconsume})` : '今日挑战次数已用完';
  }

  private async delay(label: Label, value: number): Promise<void> {
    this.operation(label, value);
    await this.wait(0.3);
  }

  /** A figure that has a rise mark beside it is a percentage. */
  private operation(label: Label, value: number): void {
    // Both -1 and 0 count as nothing: the label shows 0 and the rise mark is hidden. A value of 15
    // beside a mark reads 15%, without one just 15.
    const isNothing = value === -1 || value === 0;
    const mark = label.node.parent?.child('jjc_game_up');
    label.node.active = true;
    label.string = `${isNothing ? 0 : value}${mark ? '%' : ''}`;
    if (mark) mark.active = !isNothing;
  }

  /** In a hundred steps at most, since the buttons come after it. */
  private async countUp(label: Label, goal: number, leastStep: number, seconds: number): Promise<void> {
    // A goal of 2500 with a least step of 10 moves by 25 and takes 100 steps. A rank of 5 with a
    // least step of 3 shows 3 and then 5, since the minimum below stops it at the goal. A goal of
    // zero or less leaves the label untouched.
    const step = Math.max(leastStep, Math.ceil(goal / 100));
    for (let shown = 0; shown < goal;) {
      await this.labelRolling(seconds);
      shown = Math.min(goal, shown + step);
      label.string = `${shown}`;
    }
  }

  /** The pause between two steps of a count. */
  private labelRolling(seconds: number): Promise<void> {
    return this.wait(seconds);
  }

  private runStarAnimation(): void {
    this.p_light_1.run(act.forever(act.sequence(...BLINK)));
    // The reversed order makes this light fade out while the other fades in. toReversed returns a
    // copy, so the shared pair keeps its order.
    this.p_light_2.run(act.forever(act.sequence(...BLINK.toReversed())));
    this.p_star_left.run(bob(35, -99, 205));
    // This star and the centre one first glide to their resting points and then bob. The left one
    // starts bobbing at once.
    this.p_star_right.run(act.sequence(glide(25, 99, 205), bob(35, 99, 205)));
    this.p_star_center.run(act.sequence(glide(20, 0, 212), bob(25, 0, 212)));
  }
}
