/*
 * Hides the score label, shows it and starts its count after a one-second timer, and closes the
 * layer once the picture's animation has played.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, Skeleton } from '@game/engine';
import { countUp } from './ResultView';

const SCORE_AFTER_SECONDS = 1;

/** The rice balls' result, whose score comes a moment after its picture. */
export class Fish155Result extends ResourceKeepComponent {
  p_mainSpine = bind(Skeleton);
  p_scoreLb = bind(Label);

  override async onLoad(): Promise<void> {
    this.p_scoreLb.node.active = false;
    this.scheduleOnce(this.showScore, SCORE_AFTER_SECONDS);
    await this.p_mainSpine.perform('animation');
    PopDataLayer.of(this).close();
  }

  private showScore(): void {
    this.p_scoreLb.node.active = true;
    // The data is the bare score, and without any the count goes to 0.
    countUp(this.p_scoreLb, Number(PopDataLayer.of(this).data ?? 0));
  }
}
