/*
 * Draws one target of the experience phase with its progress, awards and button. The phase's time
 * decides first whether claiming is open, and only then does the task's own status count. A tap
 * sends the target's experience, by which Activity218LayerScript finds the task again.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ThreefoldStatus } from '@game/common/data/centre';
import type { ThreefoldBullet, ThreefoldBulletTask } from '@game/common/proto';
import { bind, Button, events, Label, Node, Prefab, ProgressBar } from '@game/engine';
import { PropFrameScript } from '../../bag/PropFrameScript';
import { addRow } from '../centre/addRow';
import { type CaptionLook, showCaption } from './phases';

const NOT_OPEN: CaptionLook = ['可领取', 0x5c5c5c];
const UNFINISHED: CaptionLook = ['未完成', 0x5c5c5c];
const CAPTIONS: Partial<Record<number, CaptionLook>> = {
  [ThreefoldStatus.CLAIMED]: ['已领取', 0x216299],
  [ThreefoldStatus.CLAIMABLE]: ['领取', 0x885119],
};

/**
 * Rounds down, and changes the unit only above a limit: 25,000 gives 2万, exactly 10,000 stays
 * 10000, and 150,000,000 gives 1亿.
 */
function expText(exp: number): string {
  if (exp > 1e8) return `${Math.floor(exp / 1e8)}亿`;
  return exp > 1e4 ? `${Math.floor(exp / 1e4)}万` : `${exp}`;
}

export class Activity218BulletItemScript extends ResourceKeepComponent {
  proLab = bind(Label);
  proProgress = bind(ProgressBar);
  awardBtn = bind(Button);
  btnLab = bind(Label);
  layNode = bind(Node);
  itemPre = bind(Prefab);
  exp = 0;

  show({ taskExp, awardStatus, awards }: ThreefoldBulletTask, { myExp, timeLeftMinutes }: ThreefoldBullet): void {
    // Claiming opens when no time is left; while minutes remain, the button shows but cannot be
    // pressed.
    const isOpen = timeLeftMinutes <= 0;
    this.exp = taskExp;
    this.proLab.string = myExp >= taskExp ? `达成${expText(taskExp)}经验积累` : `${expText(myExp)}/${expText(taskExp)}`;
    this.proProgress.progress = myExp / taskExp;
    for (const { id, count } of awards) addRow(this.layNode, this.itemPre, PropFrameScript).onSetProp(id, count);
    // Once claiming is open, a claimed target loses its button altogether.
    this.awardBtn.node.active = !isOpen || awardStatus !== ThreefoldStatus.CLAIMED;
    this.awardBtn.interactable = isOpen && awardStatus === ThreefoldStatus.CLAIMABLE;
    // A status without a caption of its own reads as unfinished.
    showCaption(this.btnLab, isOpen ? (CAPTIONS[awardStatus] ?? UNFINISHED) : NOT_OPEN);
  }

  onClickAwardBtn(): void {
    events.emit(ConstantVals.ACTIVITY218BULLETITEMCLICK, { exp: this.exp });
  }
}
