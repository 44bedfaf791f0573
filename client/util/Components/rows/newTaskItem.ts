import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PureUtils } from '@game/client/util/PureUtils';
import { ClaimStatus } from '@game/common/data/claims';
import { bind, bindOptional, Button, Label, Node, ProgressBar, RichText, type TextWidget } from '@game/engine';
import { showOnly } from '../showOnly';
import type { TaskRecord } from './records';

const STATE_FACES: Partial<Record<number, string>> = {
  [ClaimStatus.UNFINISHED]: 'goto',
  [ClaimStatus.CLAIMED]: 'already',
};

/** The newer task row. The view binds `StateBtn` itself. */
export class newTaskItem extends ResourceKeepComponent {
  taskDesc = bind(RichText);
  /** A plain label that takes the place of `taskDesc`. */
  normalTaskDesc = bindOptional(Node);
  progressBar = bind(ProgressBar);
  progressData = bind(Label);
  awardLayout = bind(Node);
  /** The button, with the faces "exchange", "goto" and "already". */
  state = bind(Node);

  private _colorConfig = { content: '#FFFFFF', num: '#FFFFFF' };

  /** The colours of the words and of the numbers in `taskDesc`. */
  set RichTextColorConfig(colors: { content: string; num: string }) {
    this._colorConfig = colors;
  }

  get StateBtn(): Button {
    return this.state.getOrAddComponent(Button);
  }

  set TaskDesc(text: string) {
    const { content, num } = this._colorConfig;
    this.description.string = this.normalTaskDesc ? text : PureUtils.convertStrToRichText(text, content, num);
  }

  initTaskItem({ name, doneCount, needCount, awards = [], status }: TaskRecord): this {
    this.TaskDesc = name;
    const factor = PropmultManager.getLabelOrRichTextMult(this.description);
    this.progressBar.progress = Math.min(1, doneCount / needCount);
    this.progressData.string = [doneCount, needCount].map(count => getNumStrKeepPointTwo(count * factor)).join('/');
    showOnly(this.state, STATE_FACES[status] ?? 'exchange');
    GameUtil.setAwardIconComponent(this.awardLayout.children, awards);
    return this;
  }

  /** Writes large numbers out, which the row shortens otherwise. */
  writeProgressInFull({ doneCount, needCount }: TaskRecord): void {
    const factor = PropmultManager.getLabelOrRichTextMult(this.description);
    this.progressData.string = `${doneCount * factor}/${needCount * factor}`;
  }

  private get description(): TextWidget {
    return this.normalTaskDesc?.getComponent(Label) ?? this.taskDesc;
  }
}
