import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation } from '@game/engine';

/** A banner that shows while the default clip of its node plays. */
export class AzureAnimationBaseComponent extends ResourceKeepComponent {
  /** Runs at every end of the clip, before the banner hides. */
  callback?: () => void;

  override onLoad(): void {
    this.node.component(Animation).setCompleteListener(() => {
      this.callback?.();
      this.node.active = false;
    });
  }

  play(): void {
    this.node.active = true;
    this.node.component(Animation).play();
  }
}
