/*
 * Keeps the prize-pool button of a room in step with the server. The listeners are registered in
 * load, and start sends the two requests whose answers they take. The bar needs both the
 * configuration and the player's points, which come in separate messages, so it is drawn when the
 * second of them is there. A highlight push brings new points and stages together, and also
 * changes the button's animation and the award mark.
 */
import { AddScoreScript } from '@game/client/handle/Game/effect/AddScoreScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { STAGE_NUMERALS } from '@game/common/data/prizePool';
import { buildProto, CmdCode, type JuBaoPenConfig, type JuBaoPenToggleBtnMsg } from '@game/common/proto';
import { act, ProgressBar, Skeleton } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import { VisibleBtnSharedData } from '../VisibleBtnSharedData';
import { showCountCheck } from './showCountCheck';

const MARK_OUT = { x: -70, y: 0 };
const GAIN_Z = 1000;

/**
 * The feature must be on, the button not hidden, and the player's level at least the unlock level,
 * which itself is enough.
 */
function isUnlocked(): boolean {
  const isOffered = GameUtil.getFeatureShow('feature_game_prize_pool') && !VisibleBtnSharedData.hides('prizepoll');
  return isOffered && GameUtil.userInfo.level >= ConstantVals.UNLOCK_PRIZE_POOL_LEVEL;
}

/** The entrance to the prize pool: how full it is, which stage can be drawn, and what it has just gained. */
export class PrizePoolButton {
  prizePoolData: JuBaoPenConfig | null = null;

  /**
   * Undefined until the first points arrive. Zero is a real value and draws an empty bar.
   */
  private _prizePoolUserScore?: number;
  /** The highest stage reached, from 1. */
  private _prizePoolIndex = 0;
  /**
   * True while the award mark is sliding out.
   */
  private _prizePoolAniStart = false;

  constructor(private readonly layer: GameButtonLayer) {}

  private get tip() {
    return this.layer.prizePoolBtn.node.get('tips');
  }

  load(): void {
    const { layer } = this;
    layer.hear(ConstantVals.LOCKJBP, () => this.lockJBP());
    layer.hear(ConstantVals.GAME_PRIZEPOOL_HIDE, () => this.notifyPrizePoolVisible());
    layer.listen(CmdCode.JU_BAO_PEN_STATIC, buildProto.JuBaoPenConfig, config => {
      this.prizePoolData = config;
      this.checkPrizePollProgress();
    });
    layer.listen(CmdCode.JU_BAO_PEN_INFO, buildProto.JuBaoPenUserInfo, ({ value, hightLightStages }) => {
      // The last entry is taken as the highest stage; an empty list leaves the known one.
      this._prizePoolIndex = hightLightStages.at(-1) ?? this._prizePoolIndex;
      this.checkPrizePollProgress(value);
    });
    layer.listen(CmdCode.GAME_SERVER_JU_BAO_PEN_HIGHLIGHT, buildProto.JuBaoPenToggleBtnMsg, push => this.light(push));
    this.checkPrizePollShowTip();
  }

  start(): void {
    const { layer } = this;
    layer.jbpNode.active = !VisibleBtnSharedData.hides('prizepoll');
    layer.prizePoolBtn.node.active = layer.prizePoolAwardNode.active = isUnlocked();
    layer.sendGameMsg(CmdCode.JU_BAO_PEN_STATIC);
    layer.sendGameMsg(CmdCode.JU_BAO_PEN_INFO);
  }

  open(): void {
    // The view is given the stage counted from 0, so stage 1 goes out as 0, and -1 means that none
    // is reached yet.
    void PopLayerManger.popView(ViewConstantVals.PRIZEPOOL, this._prizePoolIndex - 1);
  }

  /** Hides the tip. */
  notifyPrizePoolVisible(): void {
    this.tip.active = false;
  }

  showGain(score: number): void {
    const label = this.layer.prizePoolAddScore.instantiate();
    // The label becomes a child of the layer and not of the button, so the button's position is
    // converted into the layer's space.
    label.position = this.layer.node.fromWorld(this.layer.prizePoolBtn.node.worldPosition);
    label.getOrAddComponent(AddScoreScript).score = String(score);
    this.layer.node.addChild(label, GAIN_Z);
  }

  private checkPrizePollShowTip(): void {
    this.tip.active = showCountCheck();
  }

  private lockJBP(): void {
    this.layer.prizePoolBtn.node.active = isUnlocked();
  }

  /**
   * Without an argument it uses the last known points, as when the configuration arrives after
   * them.
   */
  private checkPrizePollProgress(points = this._prizePoolUserScore): void {
    this._prizePoolUserScore = points;
    if (points === undefined || !this.prizePoolData) return;
    const bar = this.layer.jbpNode.get('yxntb_jbp_tubiao/jbpProgressBar', ProgressBar);
    // The first item that costs at least the points is the goal, which relies on ascending costs.
    // With costs of 100 and 500, 120 points fill 120 / 500 = 0.24 of the bar. Points above every
    // cost hide it.
    const goal = this.prizePoolData.items.find(({ valueCost }) => valueCost >= points);
    bar.node.active = goal !== undefined;
    if (goal) bar.progress = points / Math.max(1, goal.valueCost);
  }

  private light({ currValue, stages }: JuBaoPenToggleBtnMsg): void {
    if (VisibleBtnSharedData.hides('prizepoll')) return;
    this.checkPrizePollProgress(currValue);
    // '1,2,3' gives stage 3, and an empty text gives 0, no stage.
    this._prizePoolIndex = Number(stages.split(',').at(-1));
    this.lockJBP();
    this.layer.prizePoolAwardNode.active = stages !== '' && isUnlocked();
    this.layer.prizePoolBtn.getComponent(Skeleton)?.setAnimation(0, stages ? 'on' : 'off', true);
    if (stages) void this.showStage();
  }

  private async showStage(): Promise<void> {
    this.notifyPrizePoolVisible();
    this.layer.prizePoolAwardLab.string = `(${STAGE_NUMERALS[this._prizePoolIndex - 1] ?? ''}阶奖励)`;
    // The text above is already renewed, so a push during the slide changes the label without
    // starting a second slide.
    if (this._prizePoolAniStart) return;
    this._prizePoolAniStart = true;
    await this.layer.prizePoolAwardBG.node.perform(act.moveTo(1, MARK_OUT));
    this._prizePoolAniStart = false;
  }
}
