import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind, Label } from '@game/engine';

/** What the prize pool has just gained, floating up from its button. */
export class AddScoreScript extends ResourceKeepComponent {
  label = bind(Label);
  /** May still be set in the frame in which the node is added. */
  score: string | number = '0';

  override onLoad(): void {
    this.getComponent(Animation)?.setCompleteListener(() => this.node.destroy());
    this.start();
  }

  override start(): void {
    this.label.string = `+${this.score}`;
  }
}
