/*
 * Spins a wheel to the result handed over on opening, then closes itself. Its destruction emits
 * the event that a waiting march listens for.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, ease, events, Node } from '@game/engine';
import { MeChaConfig } from './MeChaData';

const { event, subViewConfing } = MeChaConfig;
const WAIT_SECONDS = 0.35;
const SPIN_SECONDS = 3;
const FACE_DEGREES = 60;
const TURNS = 3;

/** The wheel with the six faces of the dice. However it closes, the march goes on. */
export class MeChaLottly extends ResourceKeepComponent {
  table = bind(Node);
  mask = bind(Node);

  private _steps = [1, 2, 3, 4, 5, 6];

  override async onLoad(): Promise<void> {
    // A result outside 1 to 6 gives -1: the wheel doesn't spin and stays until it is closed by
    // hand.
    const face = this._steps.indexOf(PopDataLayer.of(this, subViewConfing.LOTTLY).data.result);
    await this.wait(WAIT_SECONDS);
    if (face >= 0) await this.spinTo(face);
  }

  override onDestroy(): void {
    events.emit(event.LOTTLY_OVER);
  }

  clickCloseCb(): void {
    closeViews(subViewConfing.LOTTLY);
  }

  private async spinTo(face: number): Promise<void> {
    this.mask.active = true;
    // Drops whole turns from earlier, so they don't alter the length of this spin.
    this.table.angle %= 360;
    MusicManger.playEffectAt('fish/MeCha/spin');
    // Result 2 is face 1, so the table goes to -(1080 + 60 * 5) = -1380 degrees: three turns and
    // five faces.
    const angle = TURNS * 360 + FACE_DEGREES * (this._steps.length - face);
    await this.table.perform(act.rotateTo(SPIN_SECONDS, -angle, ease.cubicInOut));
    this.mask.active = false;
    this.clickCloseCb();
  }
}
