/*
 * Shows one activity box and reports clicks through events instead of calling its owner. A KLJ box
 * emits TASKBOXSHINE, on which TaskLayerScript sends the claim; a click in another state toggles
 * the award tips and emits TASKSHOWHIDEAWARDTIPS with true. The same event with false comes from
 * TaskLayerScript's touch catcher and closes the tips.
 */
import { ConstantVals, GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { HallTaskBox } from '@game/common/proto';
import { bind, type ClickEvent, Component, events, Label, Node, Sprite, type SpriteFrame } from '@game/engine';

/** A box on the bar of the day's points. */
export class TaskBoxScript extends Component {
  p_boxSprite = bind(Sprite);
  p_progressLb = bind(Label);
  p_ylqSp = bind(Node);
  p_getAwardAnimNode = bind(Node);
  p_awardTipsNode = bind(Node);
  p_awardTipsLayout = bind(Node);

  private box?: HallTaskBox;

  override onLoad(): void {
    events.on(ConstantVals.TASKSHOWHIDEAWARDTIPS, this.notifyTaskHideAwardTips, this);
  }

  refresh(box: HallTaskBox, boxSpriteFrame: SpriteFrame, boxGraySpriteFrame: SpriteFrame): void {
    const isClaimed = box.status === GameTaskCommonState.YLJ;
    this.box = box;
    this.p_boxSprite.spriteFrame = isClaimed ? boxGraySpriteFrame : boxSpriteFrame;
    this.p_progressLb.string = `${box.activity}`;
    this.p_ylqSp.active = isClaimed;
    this.playAwardLight(box.status === GameTaskCommonState.KLJ);
    GameUtil.setAwardIconComponent(this.p_awardTipsLayout.children, box.awards);
  }

  boxClick({ target }: ClickEvent): void {
    if (this.box?.status === GameTaskCommonState.KLJ) {
      GameUtil.unMadClick(target);
      // The box is identified by its points threshold, which is what the claim carries.
      return events.emit(ConstantVals.TASKBOXSHINE, this.box.activity);
    }
    this.p_awardTipsNode.active = !this.p_awardTipsNode.active;
    events.emit(ConstantVals.TASKSHOWHIDEAWARDTIPS, true);
  }

  private playAwardLight(isOn: boolean): void {
    this.p_getAwardAnimNode.active = isOn;
  }

  private notifyTaskHideAwardTips(isShown: boolean): void {
    // A true is ignored, because the event reaches every box and the clicked one has already set
    // its own tips.
    if (!isShown) this.p_awardTipsNode.active = false;
  }
}
