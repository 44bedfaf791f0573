/*
 * Shows one of several bounties at a time, chosen by tag, and lets the player buy its order, claim
 * stages into a pool and claim the pool. Two replies feed the view: the main page gives time,
 * rules and red dots, the task page everything about the current tag. Both are kept, since taps
 * are judged by the last reply. Claims run through playTurn and end in refresh, which asks for
 * both pages again.
 */
import { FishDescription } from '@game/client/handle/Game/fish/FishDescription';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { showIn } from '@game/client/res/showIn';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrHundredMillion } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type CmMainPage,
  type SjlLoongChallengeAward,
  type SjlLoongStage,
  type SjlLoongTaskPage,
} from '@game/common/proto';
import { act, bind, bindAll, Label, Node, Prefab, ProgressBar, Sprite, SpriteFrame } from '@game/engine';
import { Activity449Config } from './Activity449Data';

/** The length of the bar's scale, over which the stages are spread evenly. */
const SCALE_LENGTH = 355;

const LIGHT_X = 412.182;
/**
 * One height for each stage, by its index; all lights start at the same x.
 */
const LIGHT_YS = [69.388, -10.813, -93.328, -171.987];
const LIGHT_RISE = 300;
const POOL = { x: 54.747, y: 140 };
/**
 * Flight and rest make 2 seconds, just within the pool's rest of 2.1, so the lights are gone
 * before the count starts.
 */
const LIGHT_SECONDS = { flight: 0.5, rest: 1.5 };
/** After a stage claim's reply, the pool rests and then counts up. */
const POOL_SECONDS = { rest: 2.1, count: 1.6 };

/** Where the pack's score stands beside a second award, and alone. */
const GIFT_SCORE_X = { beside: -56, alone: -21.588 };

/** A bounty on three kinds of fish, each with an order to buy, stages to claim and a pool that they fill. */
export class Activity449MainView extends WebsocketComponent {
  actTime = bind(Label);
  /**
   * One red dot for each tag, in the order of the main page's rpList.
   */
  rps = bindAll(Node);
  p_tagList = bind(TagList);
  p_maxBomScore = bind(Label);
  p_currentAwardPool = bind(Label);
  p_maxAwardPool = bind(Label);
  p_giftScore = bind(Label);
  p_limit = bind(Label);
  p_giftAward = bind(Node);
  p_buyBtn = bind(Node);
  p_ygmNode = bind(Node);
  p_getBtn = bind(Node);
  p_ylq = bind(Node);
  p_progress = bind(ProgressBar);
  p_lbAry = bindAll(Label);
  /** For each stage a node with the free award and the score for the pool. */
  p_progressAward = bindAll(Node);
  p_lightPreNode = bind(Prefab);
  p_lightLayer = bind(Node);
  p_fishNode = bind(Node);
  /**
   * The box picture for each tag, by its index.
   */
  p_spf = bindAll(SpriteFrame);
  p_boxSp = bind(Sprite);
  /** Takes the touches while a claimed stage pours into the pool. */
  shield = bind(Node);

  private _data?: SjlLoongTaskPage;
  private _mainData?: CmMainPage;
  /**
   * Goes out as the parameter of the task page and of both claims, so it must be set before they
   * are sent.
   */
  private _currentTag = 0;

  override onLoad(): void {
    MusicManger.playEffectById(Effect.ACTIVITY_449);
    // The listeners are in place before the first request goes out.
    this.listen(CmdCode.LRSJL_MAIN_PAGE, buildProto.CmMainPage, this.refreshMain);
    this.listen(CmdCode.LRSJL_TASK_PAGE, buildProto.SjlLoongTaskPage, this.refreshInfo);
    this.p_tagList.setTagSelectEvent((_tag, index) => {
      this._currentTag = index;
      // The task page is asked for here, on a choice of tag; onLoad itself asks only for the main
      // page.
      this.refresh();
    });
    this.sendLoginMsg(CmdCode.LRSJL_MAIN_PAGE);
  }

  onClickAwardBtn(_event: unknown, stage: string): void {
    // The stage from the button serves only for this check. The request carries the tag alone, and
    // the reply's ids tell which stages were claimed, which can be more than the one tapped.
    if (this._data?.taskInfo[Number(stage)].state !== GameTaskCommonState.KLJ) return;
    void playTurn(this, this.ofTag(CmdCode.LRSJL_TASK_OPT, buildProto.SjlLoongChallengeAward), {
      shield: this.shield,
      show: reply => this.pour(reply),
      refresh: () => this.refresh(),
    });
  }

  /**
   * Goes from refusal to payment: first a pool that cannot be claimed, then an empty one, then a
   * full one that is paid at once. What remains is an early claim, which resets the order and so
   * needs a confirmation.
   */
  getAward(): void {
    if (!this._data) return;
    const { sjState, curScore, curId, taskInfo } = this._data;
    if (sjState !== GameTaskCommonState.KLJ) tell('暂无可领取奖励');
    else if (curScore < 1) tell('当前奖池为空，无法领取');
    else if (curId === taskInfo.at(-1)?.id) this.claimPool();
    else
      void ResourceLoadUtil.openTipsTwo({
        str: '是否确认领取奖池奖励，提前领取将重置赏金令？',
        okCall: () => this.claimPool(),
      });
  }

  onGoto(): void {
    if (this._data) GameUtil.gotoRoom(this._data.roomId);
  }

  clickRuleCb(): void {
    open(ViewConstantVals.ACTIVITY_449RUEL, this._mainData?.rule ?? '');
  }

  onClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_449);
  }

  /**
   * Both claims differ only in command and reply type; the type of the second parameter is taken
   * from request itself, so the two cannot drift apart.
   */
  private ofTag<Reply>(command: number, reply: Parameters<typeof request<Reply>>[1]) {
    return request(command, reply, buildProto.CmOneIntParamReq, { param: this._currentTag });
  }

  /**
   * A claim changes the red dots as well as the tag's own page, so both are fetched.
   */
  private refresh(): void {
    this.sendLoginMsg(CmdCode.LRSJL_TASK_PAGE, buildProto.CmOneIntParamReq, { param: this._currentTag });
    this.sendLoginMsg(CmdCode.LRSJL_MAIN_PAGE);
  }

  private claimPool(): void {
    void playTurn(this, this.ofTag(CmdCode.LRSJL_SHANG_OPT, buildProto.CmGetAwardsResp), {
      refresh: () => this.refresh(),
    });
  }

  private refreshMain(main: CmMainPage): void {
    this._mainData = main;
    this.actTime.string = main.actTime;
    this.rps.forEach((dot, tag) => (dot.active = Boolean(main.rpList[tag])));
    // The activity's icon is lit as long as any tag has a 1.
    lightActivityIcon(Activity449Config.ACTIVITY_CODE, main.rpList.includes(1));
  }

  private refreshInfo(data: SjlLoongTaskPage): void {
    this._data = data;
    const { finalScore, curScore, maxScore, taskInfo, fishId } = data;
    this.p_maxBomScore.string = scoreText(finalScore);
    this.p_maxAwardPool.string = scoreText(maxScore);
    // The pool is written in full, unlike the scores above, because pour counts this label up from
    // the same converted number.
    this.p_currentAwardPool.string = String(PropmultManager.convertNumberByMultRate(curScore));
    this.p_boxSp.spriteFrame = this.p_spf[this._currentTag];
    this.showPack(data);
    this.showPoolState(data);
    // Cut to the labels there are, so a longer list of stages cannot reach past them.
    taskInfo.slice(0, this.p_lbAry.length).forEach((stage, index) => this.showStage(stage, index));
    this.p_progress.progress = shareOf(data, this.p_progress.node.height);
    void showIn(this, this.p_fishNode, FishDescription.getFishPerPath(fishId).path);
  }

  private showPack({ libaoId, bought, limit, libaoState }: SjlLoongTaskPage): void {
    // The pack's first award is taken as its score; a second one is optional and moves the score
    // aside to make room.
    const [main, extra] = GameUtil.getGiftPackPropInfo(libaoId)?.awards ?? [];
    this.p_giftScore.string = scoreText(main?.count ?? 0);
    this.p_giftScore.node.x = extra ? GIFT_SCORE_X.beside : GIFT_SCORE_X.alone;
    this.p_giftAward.active = Boolean(extra);
    if (extra) this.p_giftAward.getComponentInChildren(AwardIconComponent)?.setIcon(extra.id, extra.count);
    // What is left to buy: with 1 bought of 3 it reads 2/3.
    this.p_limit.string = `${limit - bought}/${limit}`;
    const img = SPECIALSHOPICONPATH.activity449;
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtn, libaoId, { currentBuyCnt: bought, maxBuyCnt: limit, img });
    // Comes after the button's set-up, so the pack's state has the last word on whether it shows.
    this.p_buyBtn.active = libaoState === 1;
    this.p_ygmNode.active = libaoState !== 1;
  }

  private showPoolState({ libaoState, sjState }: SjlLoongTaskPage): void {
    // While the pack can still be bought, neither the claim button nor the claimed mark of the
    // pool shows.
    const isBought = libaoState !== 1;
    this.p_getBtn.active = isBought && sjState !== GameTaskCommonState.YLJ;
    this.p_ylq.active = isBought && sjState === GameTaskCommonState.YLJ;
  }

  private showStage({ id, state, freeAward, scoreAward }: SjlLoongStage, index: number): void {
    this.p_lbAry[index].string = String(id);
    const parts = this.p_progressAward[index].children;
    // Part 0 is the free award and part 1 the score for the pool. They share the stage's state,
    // and differ in the mark that shows once it is claimed.
    [freeAward, scoreAward].forEach((award, part) => {
      const node = parts[part];
      node.getComponentInChildren(AwardIconComponent)?.setIcon(award?.id, award?.count);
      for (const mark of ['selectEffect', 'btn']) node.get(mark).active = state === GameTaskCommonState.KLJ;
      node.get(part === 0 ? 'ylq' : 'yzr').active = state === GameTaskCommonState.YLJ;
    });
  }

  /** The claimed stages fly into the pool, which then counts up by what they hold. */
  private async pour({ ids, param }: SjlLoongChallengeAward): Promise<void> {
    // Read before the refresh that follows the show, so curScore is still the pool without the
    // claimed stages.
    const { taskInfo = [], curScore = 0 } = this._data ?? {};
    // An id that is not in the list gives -1, which showLight ignores.
    for (const id of ids) this.showLight(taskInfo.findIndex(stage => stage.id === id));
    await this.wait(POOL_SECONDS.rest);
    // Both amounts are converted, so the label rolls in the unit it already shows: from 0 by 9000,
    // for example.
    const [from, added] = [curScore, param].map(amount => PropmultManager.convertNumberByMultRate(amount));
    AnimationUtil.instance.playLabelRolling(this.p_currentAwardPool, from, added, POOL_SECONDS.count);
    // Holds the turn until the count is over; the whole show lasts 3.7 seconds.
    await this.wait(POOL_SECONDS.count);
  }

  private showLight(stage: number): void {
    if (stage < 0) return;
    const start = { x: LIGHT_X, y: LIGHT_YS[stage] };
    const light = this.p_lightLayer.addChild(this.p_lightPreNode.instantiate());
    light.position = start;
    // The curve's middle point lies 300 above the start, so the light rises before it bends to the
    // pool. It removes itself at the end, and nothing else has to keep track of it.
    light.run(
      act.sequence(
        act.bezierTo(LIGHT_SECONDS.flight, [start, { x: start.x, y: start.y + LIGHT_RISE }, POOL]),
        act.delay(LIGHT_SECONDS.rest),
        act.destroySelf(),
      ),
    );
  }
}

const scoreText = (score: number) => getNumStrHundredMillion(PropmultManager.convertNumberByMultRate(score));

/** Whole stages, and the part of the next that is done. */
function shareOf({ taskInfo, curId }: SjlLoongTaskPage, height: number): number {
  const next = taskInfo.findIndex(({ state }) => state === GameTaskCommonState.WWC);
  // No stage is unfinished, so the bar shows the count against the last stage's id, which is 1
  // when they are equal. The fallback of 1 keeps an empty list from dividing by undefined.
  if (next < 0) return curId / (taskInfo.at(-1)?.id ?? 1);
  // Ids are running totals of fish, so a stage starts where the one before it ended, and the first
  // at 0.
  const previous = next > 0 ? taskInfo[next - 1].id : 0;
  const done = (curId - previous) / (taskInfo[next].id - previous);
  // Say curId is 20 and the third of four stages runs from 18 to 32: next is 2, done is 2/14, and
  // 2.143 times 88.75 gives about 190 of the scale's length. Dividing by the bar's height makes it
  // a share.
  return ((next + done) * (SCALE_LENGTH / taskInfo.length)) / height;
}
