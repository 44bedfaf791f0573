/*
 * Shows one stage's day count, marks and awards, and keeps the stage so that SignView can read its
 * status and stageVal when the box is clicked.
 */
import { TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { SevenDaySignInStage } from '@game/common/proto';
import { Animation, bind, Component, Label, Node } from '@game/engine';

/** A box for so many of the seven days. */
export class SignRewardItem extends Component {
  day = bind(Label);
  box = bind(Animation);
  rewardLayout = bind(Node);
  rewardTipsNode = bind(Node);
  collectedMarkNode = bind(Node);
  collectableMarkNode = bind(Node);
  stage?: SevenDaySignInStage;

  setData(stage: SevenDaySignInStage): void {
    this.stage = stage;
    this.day.string = `${stage.stageVal}天`;
    this.collectableMarkNode.active = stage.status === TaskState.Collectable;
    this.collectedMarkNode.active = stage.status === TaskState.Collected;
    // A refresh may find the box in another state, so the animation of a collectable stage is
    // reset once that stage is claimed.
    if (stage.status === TaskState.Collectable) this.box.play(0);
    else this.box.reset();
    GameUtil.setAwardIconComponent(this.rewardLayout.children, stage.awards);
  }
}
