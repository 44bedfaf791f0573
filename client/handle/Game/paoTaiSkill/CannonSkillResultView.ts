/*
 * Spawns the result pop-up named in the view's data and hands it the two scores. From then on the
 * pop-up's own script closes the view when its count is over.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Node } from '@game/engine';
import { CannonSkillResultScript } from './CannonSkillResultScript';

/**
 * Gives undefined when the pop-up, its child or the script is absent, so callers need only one
 * check.
 */
const scriptOf = (popUp: Node | null) => popUp?.child('buyu1_result')?.getComponent(CannonSkillResultScript);

/** Holds the pop-up in which a skill's earnings count up. */
export class CannonSkillResultView extends ResourceKeepComponent {
  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, ViewConstantVals.CANNONSKILLRESULTVIEW);
    const { resultPath, score, stageScore } = view.data;
    // The scores go in through setup because the script's onLoad reads them to choose its path.
    const popUp = await this.spawn(resultPath, { setup: node => scriptOf(node)?.setData(score, stageScore) });
    // With no script there is nobody to close the view, so it closes itself.
    if (this.isValid && !scriptOf(popUp)) view.close();
  }
}
