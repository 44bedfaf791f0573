import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { Animation, bindOptional, Label, Node } from '@game/engine';

export interface BoxStatus {
  state?: GameTaskCommonState;
  call?: () => void;
  score?: number;
}

/** A stage's box on a progress bar. */
export class ShowAwardBox extends ResourceKeepComponent {
  /** The animation of the glow that shows while the box can be claimed. */
  p_kljAnim = bindOptional(Animation);
  p_ylj = bindOptional(Node);
  p_needScore = bindOptional(Label);

  private onTap?: () => void;

  /** What is left out stays as it is. */
  setStatus({ state, call, score }: BoxStatus): void {
    if (state !== undefined && state in GameTaskCommonState) this.showState(state);
    this.onTap = call ?? this.onTap;
    if (score !== undefined && this.p_needScore) this.p_needScore.string = String(score);
  }

  onClick(): void {
    this.onTap?.();
  }

  private showState(state: GameTaskCommonState): void {
    if (this.p_kljAnim) this.p_kljAnim.node.active = state === GameTaskCommonState.KLJ;
    if (this.p_ylj) this.p_ylj.active = state === GameTaskCommonState.YLJ;
  }
}
