/*
 * Fills the end view from the data it was opened with: the score's two parts, their total, and one
 * prop frame per entry of the prop list. The work is done in onLoad, before the player can act;
 * the click handler only leads out of the round.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { addComma } from '@game/client/util/math/amounts';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, Node, Prefab } from '@game/engine';
import { leaveRound } from './round';

/** What the lucky-bag game has brought. It credits nothing. */
export class QmfdEndLayerScript extends ResourceKeepComponent {
  p_noBuffscore = bind(Label);
  p_vipBuffScore = bind(Label);
  p_allScore = bind(Label);
  p_awardLayout = bind(Node);
  p_pre = bind(Prefab);

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.QMFDNEWENDVIEW);
    this.p_noBuffscore.string = `+${addComma(data.normalGetScore)}`;
    this.p_vipBuffScore.string = `+${addComma(data.vipBuffGetScore)}`;
    this.p_allScore.string = addComma(data.allGetScore);
    // An empty list adds no frame, so the layout then stays as it was.
    for (const { id, count } of data.propGetList)
      this.p_awardLayout.addChild(this.p_pre.instantiate()).component(PropFrameScript).onSetProp(id, count, 0.7);
  }

  click(): void {
    leaveRound();
  }
}
