/*
 * Shows the own damage as a bar with two chests and lets the player open them. `start` asks for
 * the room's state; the reply sets the chests and their needs, and is passed on as events for the
 * circle and for a skill still running. Later damage arrives as an event and moves just the bar
 * and the glow. A touch shows a chest's contents for a moment or claims it. The index of a chest
 * ties `chests`, `needs`, `THRESHOLDS` and the three sprite lists together, so their orders must
 * agree.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { amountText, awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { WORLD_BOSS_SKILL } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import type { WBossRoomInfoResp, WBossStep, WBossStepAwardResp, WBossUserBeHitResp } from '@game/common/proto';
import { Animation, bind, bindAll, events, Label, Node, Prefab, ProgressBar, Sprite } from '@game/engine';

/** The shares of the second chest's need at which the two chests count as reached. */
const THRESHOLDS = [0.3, 1];
const PEEK_SECONDS = 2;
const GLOW_OPACITY = 150;

/** A line in the box that tells what a chest holds. */
export class WorldBossPopBoxLbScript extends ResourceKeepComponent {
  lb_des = bind(Label);
}

/** The own damage with its two chests. It also asks for the room's state, and spreads what it says. */
export class WorldBossStepRewardScript extends WebsocketComponent {
  lb_cur = bind(Label);
  lb_one = bind(Label);
  lb_two = bind(Label);
  node_step_one = bind(Node);
  node_step_two = bind(Node);
  spr_step_one = bind(Sprite);
  spr_step_two = bind(Sprite);
  spr_step_open_one = bind(Sprite);
  spr_step_open_two = bind(Sprite);
  progress_score = bind(ProgressBar);
  progress_light = bind(ProgressBar);
  spr_bar_light = bind(Sprite);
  spr_light_1 = bind(Sprite);
  spr_light_2 = bind(Sprite);
  node_box_pop1 = bind(Node);
  node_box_pop2 = bind(Node);
  pre_box_lb = bind(Prefab);
  spr_light_list = bindAll(Sprite);
  spr_box_list = bindAll(Sprite);
  spr_box_light_list = bindAll(Sprite);

  /** The damage that each chest needs; none before the room's state has come. */
  private needs: number[] = [];
  /**
   * The own damage divided by the second chest's need. It is 0 while the needs are unknown and
   * goes above 1 when the damage exceeds that need.
   */
  private _step_per = 0;
  /**
   * Claims that are sent and not yet settled. Above 0, the listener in `onLoad` leaves the award
   * message to the running turn; at 0, the same message is a late reply and leads to `catchUp`.
   */
  private openClaims = 0;

  /**
   * Built anew at each read, so a change has to go to the nodes; a field set on a `Chest` itself
   * would be lost.
   */
  private get chests(): Chest[] {
    return [
      {
        node: this.node_step_one,
        need: this.lb_one,
        closed: this.spr_step_one.node,
        opened: this.spr_step_open_one.node,
        glow: this.spr_light_1.node,
        box: this.node_box_pop1,
      },
      {
        node: this.node_step_two,
        need: this.lb_two,
        closed: this.spr_step_two.node,
        opened: this.spr_step_open_two.node,
        glow: this.spr_light_2.node,
        box: this.node_box_pop2,
      },
    ];
  }

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_WBOSS_ROOM_INFO, buildProto.WBossRoomInfoResp, this.reciveWBossRoomInfo);
    this.listen(CmdCode.LABOUR_UNION_WBOSS_USER_STATUS, buildProto.WBossUserBeHitResp, this.reciveWBossStatus);
    this.listen(CmdCode.LABOUR_UNION_WBOSS_STEP_AWARD, null, () => this.openClaims === 0 && this.catchUp());
    events.on(ConstantVals.WORLD_BOSS_REFRESH_DAMAGE, this.refreshProgress, this);
    // Hidden by opacity, which `touchChest` reads later to tell whether the contents show.
    this.node_box_pop1.opacity = this.node_box_pop2.opacity = 0;
  }

  override start(): void {
    this.askRoomInfo();
  }

  reciveWBossRoomInfo(info: WBossRoomInfoResp): void {
    const { berserkCostMultiple, aimGroup, speedDecLeftSec, speedDecrease, muteLeftSec } = info;
    Object.assign(GameUtil.globalDataInfo, { scoreRate: berserkCostMultiple, enterRoomIndex: aimGroup });
    events.emit(ConstantVals.WORLD_BOSS_CIRCLE_CHANGE, aimGroup);
    // One skill at most is resumed. The slowdown wins if both have time left; with
    // `speedDecLeftSec` at 0 the mute is taken, and if that is 0 too, no event goes out.
    const resumed = speedDecLeftSec
      ? { skill_id: WORLD_BOSS_SKILL.BingXueFengBao, time: speedDecLeftSec, ratioTime: speedDecrease }
      : { skill_id: WORLD_BOSS_SKILL.LeiYunZhiLi, time: muteLeftSec, ratioTime: 0 };
    if (resumed.time)
      events.emit(ConstantVals.WORLD_BOSS_SKILL_EVENT, { ...resumed, userId: GameUtil.userInfo.dwUserID });
    this.refreshUI(info);
  }

  reciveWBossStatus({ skillType, leftSeconds, param, userId }: WBossUserBeHitResp): void {
    const skill = { skill_id: skillType, time: leftSeconds, ratioTime: param, userId };
    events.emit(ConstantVals.WORLD_BOSS_SKILL_EVENT, skill);
  }

  refreshUI({ stepAwardList, userDamage }: WBossRoomInfoResp): void {
    // A step beyond the second would have no entry in `chests`.
    const steps = stepAwardList.slice(0, this.chests.length);
    this.needs = steps.map(({ stepScore }) => stepScore);
    steps.forEach((step, index) => this.showChest(this.chests[index], step));
    // Comes last, because it reads the needs and the chests' `closed` state set just above.
    this.refreshProgress(userDamage);
  }

  refreshProgress(damage: number): void {
    const [, fullNeed] = this.needs;
    // With needs of 300 and 1000, a damage of 300 gives 0.3, which is just the first chest's
    // threshold. A missing or zero second need gives 0 instead of a division by it.
    this._step_per = fullNeed ? damage / fullNeed : 0;
    this.lb_cur.string = amountText(damage);
    this.progress_score.progress = this.progress_light.progress = this._step_per;
    // An opened chest no longer glows, however high the damage: its `closed` picture is inactive.
    const glowing = this.chests.map(({ closed }, index) => closed.active && this._step_per >= THRESHOLDS[index]);
    this.spr_bar_light.node.active = glowing.includes(true);
    keepPlaying(this.spr_bar_light, 'bar_light', glowing.includes(true));
    glowing.forEach((glows, index) => {
      keepPlaying(this.spr_light_list[index], 'step1_light', glows);
      keepPlaying(this.spr_box_list[index], 'chestjump', glows);
      keepPlaying(this.spr_box_light_list[index], 'step1_light2', glows);
      this.chests[index].glow.opacity = glows ? GLOW_OPACITY : 0;
    });
  }

  onClickBtnStepOne(): void {
    this.touchChest(0);
  }

  onClickBtnStepTwo(): void {
    this.touchChest(1);
  }

  async reqStepAward(stepScore: number): Promise<void> {
    const claim = request(
      CmdCode.LABOUR_UNION_WBOSS_STEP_AWARD,
      buildProto.WBossStepAwardResp,
      buildProto.WBossStepAwardReq,
      { stepScore },
      { onGameChannel: true },
    );
    // Raised before the wait, so that the listener in `onLoad` does not take this claim's own
    // reply for a late one.
    this.openClaims++;
    await playTurn(this, claim, {
      show: reply => this.reciveWBossStepAward(reply),
      present: awards => GameUtil.showAward(awards, true),
      refresh: () => this.askRoomInfo(),
    });
    this.openClaims--;
  }

  async reciveWBossStepAward({ stepScore }: WBossStepAwardResp): Promise<void> {
    // The chest is found by its need, as the reply names no index. A score that fits neither chest
    // changes nothing.
    const chest = this.chests.find((_, index) => this.needs[index] === stepScore);
    if (!chest) return;
    // The pictures are swapped once the opening clip has ended.
    await chest.node.component(Animation).perform();
    chest.closed.active = false;
    chest.opened.active = true;
  }

  /** Asks for the totals after a claim whose reply came too late. */
  private catchUp(): void {
    this.askRoomInfo();
    GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
  }

  private askRoomInfo(): void {
    this.sendGameMsg(CmdCode.LABOUR_UNION_WBOSS_ROOM_INFO);
  }

  private showChest({ need, closed, opened, box }: Chest, { stepScore, awardStatus, awards }: WBossStep): void {
    need.string = amountText(stepScore);
    // A status other than 0 or 1 shows neither picture.
    closed.active = awardStatus === 0;
    opened.active = awardStatus === 1;
    // The room's state comes more than once, after each refresh. Lines written earlier are kept,
    // or the contents would be listed twice.
    if (box.children.length > 0) return;
    for (const { id, count } of awards) {
      const line = box.addChild(this.pre_box_lb.instantiate()).component(WorldBossPopBoxLbScript);
      line.lb_des.string = `${BackpackManager.getPropNameForId(id)}×${awardCountText(id, count)}`;
    }
  }

  /** A second touch while the contents show sends the claim all the same: the server decides. */
  private touchChest(index: number): void {
    const { opened, box } = this.chests[index];
    // `needs` is empty until the room's state has come, so an early touch does nothing.
    if (index >= this.needs.length || opened.active) return;
    if (this._step_per >= THRESHOLDS[index] || box.opacity > 0) return void this.reqStepAward(this.needs[index]);
    box.opacity = 255;
    this.scheduleOnce(() => (box.opacity = 0), PEEK_SECONDS);
  }
}

/**
 * `closed` and `opened` are switched by `active`, `glow` and `box` by opacity.
 */
interface Chest {
  node: Node;
  need: Label;
  closed: Node;
  opened: Node;
  glow: Node;
  box: Node;
}

/** The damage is refreshed often, and must not start a clip anew. */
function keepPlaying({ node }: Sprite, clip: string, isOn: boolean): void {
  const animation = node.component(Animation);
  if (!isOn) animation.reset();
  else if (!animation.isPlaying(clip)) animation.play(clip);
}
