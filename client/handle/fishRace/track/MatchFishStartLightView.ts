/*
 * Runs the countdown to a race. The start event shows the first light, a timer then moves on by
 * one frame about every second, and at the fifth step the lights go out and the race is told to
 * move. The progress sits in `_index` and `_lastTime`, which each start sets anew, while a reset
 * or news of an existing bet cancels the countdown.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { act, bind, bindAll, clock, events, Sprite, SpriteFrame } from '@game/engine';
import { RaceEvent } from '../events';

const [READY_STEP, GO_STEP] = [2, 5];
const CHECK_SECONDS = 0.05;
const TIP_FROM = { x: -1123, y: -150 };
const SWEEP_IN = act.sequence(
  act.parallel(act.moveTo(0.15, { x: 0, y: TIP_FROM.y }), act.fadeIn(0.15)),
  act.skewTo(0.2, { x: 0, y: 0 }),
  act.delay(1),
  act.fadeOut(0.1),
  act.call(node => (node.active = false)),
);

/** Five seconds of lights between the end of betting and the start. */
export class MatchFishStartLightView extends ResourceKeepComponent {
  p_light = bind(Sprite);
  p_lightFrame = bindAll(SpriteFrame);
  p_tips = bind(Sprite);
  /** "Ready" and "go". */
  p_TipsFrame = bindAll(SpriteFrame);

  private _index = 1;
  private _lastTime = 0;

  override onLoad(): void {
    events.on(RaceEvent.NOTIFY_STARTLIGHT, this.begin, this);
    events.on(RaceEvent.NOTIFY_RESETGAMESTATUS, this.putOut, this);
    // After a sit-down the scene starts the race by the server's time, and the lights must not start it again.
    events.on(RaceEvent.NOTIFY_EXISTBETINFO, this.putOut, this);
  }

  private begin(): void {
    // Drops a timer that may still run, so a repeated start event begins the count afresh.
    this.putOut();
    this.p_light.node.active = true;
    this.p_light.spriteFrame = this.p_lightFrame[0];
    this._index = 1;
    this._lastTime = clock.elapsed();
    this.schedule(this.check, CHECK_SECONDS);
    events.emit(RaceEvent.NOTIFY_BANBET, false);
  }

  private putOut(): void {
    this.unschedule(this.check);
    this.p_light.node.active = this.p_tips.node.active = false;
  }

  private check(): void {
    // Whole seconds by the clock, so most calls, 0.05 seconds apart, find 0 here and leave.
    const seconds = Math.floor((clock.elapsed() - this._lastTime) / 1000);
    if (seconds < 1) return;
    const step = this._index;
    this._index += seconds;
    this._lastTime = clock.elapsed();
    if (step < GO_STEP) this.p_light.spriteFrame = this.p_lightFrame[step];
    else {
      // Has to come before the "go" below: it hides the tips node, which announce then shows
      // again.
      this.putOut();
      events.emit(RaceEvent.NOTIFY_STARTMOVE);
    }
    if (step === READY_STEP) this.announce(0, Effect.LTGAMESYREADY);
    if (step === GO_STEP) this.announce(1, Effect.LTGAMESYGO);
  }

  private announce(frame: number, sound: Effect): void {
    const { node } = this.p_tips;
    this.p_tips.spriteFrame = this.p_TipsFrame[frame];
    // A sweep still under way would hide the new tip when it ends.
    node.stopAllActions();
    node.position = TIP_FROM;
    node.skew = { x: -30, y: 0 };
    node.opacity = 0;
    node.active = true;
    node.run(SWEEP_IN);
    MusicManger.playEffectById(sound);
  }
}
