import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind } from '@game/engine';

/** The treasure bowl that the boss leaves behind. Its awards are shown once it has closed. */
export class math3JBP extends ResourceKeepComponent {
  p_anim = bind(Animation);

  override async onLoad(): Promise<void> {
    await this.p_anim.perform();
    PopDataLayer.of(this).close();
  }
}
