import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Node } from '@game/engine';

const SECONDS = 2;

/** Victory or defeat, in either boss's room. It stays behind the end list that it opens, and goes if no list comes. */
export class BossWarEndAnimationView extends ResourceKeepComponent {
  p_sucess = bind(Node);
  p_fail = bind(Node);

  override async onLoad(): Promise<void> {
    const layer = PopDataLayer.of(this, ViewConstantVals.BOSSWARENDANIMATION);
    const { resp } = layer.data;
    this.p_sucess.active = Number(resp.success) === 1;
    this.p_fail.active = !this.p_sucess.active;
    await this.wait(SECONDS);
    if ('clubRank' in resp) await PopLayerManger.popView(ViewConstantVals.WORLDBOSSSENDAWARD, resp);
    else await PopLayerManger.popView(ViewConstantVals.BOSSWARENDAWARD, resp);
    layer.close();
  }
}
