import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import type { StageAward } from '@game/common/proto';
import { bind, Component, Label, Node } from '@game/engine';

/** An award beside a progress bar, with what it takes. */
export class Milestone extends Component {
  award = bind(AwardIconComponent);
  lb = bind(Label);
  selectEffect = bind(Node);
  collectMark = bind(Node);

  /** A tap on one that is lit is meant for it, and not for the prop's description. */
  show({ awards, state }: StageAward, caption: string, isLit: boolean): void {
    this.lb.string = caption;
    this.selectEffect.active = isLit;
    this.collectMark.active = state === GameTaskCommonState.YLJ;
    this.award.setIconCustomCountPrefix(awards[0]?.id, awards[0]?.count, { showTips: !isLit });
  }
}
