import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bindAll, bindOptional, Particles, Skeleton } from '@game/engine';

/** A bomb's flash, made to be used again: at its end it hides and takes the name that says it is free. */
export class FishBomEffectView extends ResourceKeepComponent {
  p_particle = bindAll(Particles);
  /** Plays in place of the node's clip. */
  p_sk = bindOptional(Skeleton);
  p_animName = '';
  bomName = '';

  playAnim(): void {
    this.node.active = true;
    const end = this.p_sk?.perform(this.p_animName) ?? this.getComponent(Animation)?.perform();
    for (const particles of this.p_particle) particles.restart();
    void end?.then(() => this.finish());
  }

  private finish(): void {
    this.node.name = `${this.bomName}true`;
    this.node.active = false;
  }
}
