import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Node } from '@game/engine';

const SECONDS = 2;

/** Victory or defeat, in either boss's room. It stays behind the end list that it opens. */
export class BossWarEndAnimationView extends ResourceKeepComponent {
  p_sucess = bind(Node);
  p_fail = bind(Node);

  override async onLoad(): Promise<void> {
    const { resp } = PopDataLayer.of(this, ViewConstantVals.BOSSWARENDANIMATION).data;
    this.p_sucess.active = Number(resp.success) === 1;
    this.p_fail.active = !this.p_sucess.active;
    await this.wait(SECONDS);
    if ('clubRank' in resp) open(ViewConstantVals.WORLDBOSSSENDAWARD, resp);
    else open(ViewConstantVals.BOSSWARENDAWARD, resp);
  }
}
