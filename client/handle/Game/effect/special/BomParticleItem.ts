import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, Particles } from '@game/engine';

/** Names the particle systems of a bomb's prefab. */
export class BomParticleItem extends ResourceKeepComponent {
  p_particle = bindAll(Particles);
}
