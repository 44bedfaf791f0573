/*
 * Draws one day from its reward, and later plays the draw of a multiple on the same nodes. setData
 * puts every mark into a definite state, including those that reveal changes, so it can be called
 * again after a reveal. The multiple itself comes with the reply; the flickering numbers are only
 * show.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskState } from '@game/client/util/ConstantVals';
import { PureUtils } from '@game/client/util/PureUtils';
import type { SevenDaySignInNoviceMultiRewardResp, SevenDaySignInReward } from '@game/common/proto';
import { act, Animation, bind, Label, Node, random, Sprite } from '@game/engine';
import { shownCount } from '../Activity/awardText';

/**
 * Days that carry the VIP mark. The list affects the mark alone, not the count shown.
 */
const vipDoubleDays = [3, 5, 7];
const MULTIPLES = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const LAND = act.sequence(act.scaleTo(0.1, 1.2), act.scaleTo(0.3, 1));

/** One of the newcomer's seven days. */
export class SignDayItem extends ResourceKeepComponent {
  day = bind(Label);
  icon = bind(Sprite);
  count = bind(Label);
  collectBtnNode = bind(Node);
  collectedMark = bind(Node);
  canGetMark = bind(Node);
  tomorrowMark = bind(Node);
  vipMark = bind(Node);
  newPlayerDoubleBtnNode = bind(Node);
  doubleFace = bind(Node);
  flicker = bind(Label);
  gx = bind(Animation);

  setData(day: number, { awards: [award], status, noviceDoubleReward: newPlayerState }: SevenDaySignInReward): void {
    this.day.string = `${day}`;
    this.canGetMark.active = this.collectBtnNode.active = status === TaskState.Collectable;
    this.collectedMark.active = status === TaskState.Collected;
    // The multiple has a state of its own, apart from that of the award: collectable shows its
    // button, collected shows the mark for tomorrow.
    this.newPlayerDoubleBtnNode.active = newPlayerState === TaskState.Collectable;
    this.tomorrowMark.active = newPlayerState === TaskState.Collected;
    this.vipMark.active = vipDoubleDays.includes(day);
    this.doubleFace.active = true;
    this.flicker.node.active = this.gx.node.active = false;
    // A day without an award keeps its marks but leaves picture and count untouched.
    if (!award) return;
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.icon, true);
    this.count.string = `x${awardCountText(award.id, award.count)}`;
  }

  /** Numbers flicker for a second and land on the multiple, and then the award grows by it. */
  async reveal({ multi, multiRewards }: SevenDaySignInNoviceMultiRewardResp): Promise<void> {
    // Three other numbers join the real one. For a multiple of 5 these might be 2, 8 and 1;
    // filtering 5 out first keeps it from appearing twice.
    const candidates = [...PureUtils.shuffle(MULTIPLES.filter(other => other !== multi)).slice(0, 3), multi];
    const flick = () => (this.flicker.string = `×${random.pick(candidates)}`);
    this.doubleFace.active = false;
    this.flicker.node.active = true;
    this.schedule(flick, 0.03);
    await this.wait(1);
    // Needs the same function that was scheduled. Left running, it would overwrite the final
    // multiple.
    this.unschedule(flick);
    this.flicker.string = `×${multi}`;
    await this.flicker.node.perform(LAND);
    this.gx.node.active = true;
    // The count changes shortly after the glow starts, while both animations are still running.
    this.scheduleOnce(() => (this.count.string = `x${multiRewards && shownCount(multiRewards)}`), 0.1);
    await Promise.all([this.gx.perform(0), this.count.node.component(Animation).perform(0)]);
  }
}
