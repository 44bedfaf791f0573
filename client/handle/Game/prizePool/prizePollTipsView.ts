import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

/** The bubble on the prize pool's button. Like every description bubble it closes the others, and at the next touch. */
export class prizePollTipsView extends ResourceKeepComponent {
  override onLoad(): void {
    events.emit(ConstantVals.PAOTAI_HIDE_SKILL_DESC);
    events.on(ConstantVals.PAOTAI_HIDE_SKILL_DESC, this.hide, this);
  }

  private hide(): void {
    if (!this.node.active || this.node.opacity < 255) return;
    events.off(ConstantVals.PAOTAI_HIDE_SKILL_DESC, this.hide, this);
    this.node.active = false;
  }
}
