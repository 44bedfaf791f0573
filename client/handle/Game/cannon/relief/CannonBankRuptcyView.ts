import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clockText } from '@game/client/util/math/time';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Animation, bind, bindAll, Button, clock, events, Label, Node } from '@game/engine';

/** What the bankruptcy view shows of the relief. */
export interface ReliefState {
  reliefDoneCount: number;
  reliefTotalCount: number;
  /** Seconds until the next claim. */
  t: number;
  /** A claim is possible. */
  v: boolean;
}

/** The sign over a bankrupt seat: it counts down to the next relief, and then leads to it. */
export class CannonBankRuptcyView extends ResourceKeepComponent {
  p_timeLb = bind(Label);
  p_getBtn = bind(Button);
  /** The relief offer. */
  p_hideNodeAry = bindAll(Node);
  /** Plays while a claim is ready. */
  p_anim = bind(Animation);

  private _overTime = 0;
  private _lastTime = 0;

  // Not in `start`: the seat asks for relief as soon as the sign is added.
  override onLoad(): void {
    events.on(ConstantVals.SETCANNONBANKRUPTCYTIME, this.notifySetCannonBankRuptcyTime, this);
    this.resetOffer(false);
  }

  goldLess(): void {
    events.emit(ConstantVals.QUERYGOLDLESS);
  }

  click(): void {
    this.p_getBtn.interactable = false;
    void PopLayerManger.popView(ViewConstantVals.JIUJIJIN);
    // Through the seat, which would otherwise go on taking itself for bankrupt.
    events.emit(ConstantVals.CANNONBANKRUPTCYHIDE);
  }

  private notifySetCannonBankRuptcyTime({ reliefDoneCount, reliefTotalCount, t, v }: ReliefState): void {
    const isOffered =
      (v || t > 0) && reliefDoneCount < reliefTotalCount && GameUtil.gameType !== ConstantVals.GAME_TYPE_MATCH;
    this.resetOffer(isOffered);
    if (!isOffered) return;
    if (t > 0) this.countDown(t);
    else this.makeReady();
  }

  private resetOffer(isShown: boolean): void {
    for (const node of this.p_hideNodeAry) node.active = isShown;
    this.p_timeLb.string = '';
    this.p_getBtn.interactable = false;
    this.p_anim.reset();
    this.unschedule(this.tick);
  }

  private countDown(seconds: number): void {
    this._overTime = seconds;
    this._lastTime = clock.elapsed();
    // At once: every touch on the sea starts the count anew, and would keep the label empty.
    this.showTime();
    this.schedule(this.tick, 1);
  }

  private tick(): void {
    if (this._overTime <= 0) return this.makeReady();
    const elapsed = clock.elapsed() - this._lastTime;
    if (elapsed < 1000) return;
    this.showTime();
    this._lastTime += elapsed;
    this._overTime -= elapsed / 1000;
  }

  private showTime(): void {
    this.p_timeLb.string = clockText(this._overTime);
  }

  private makeReady(): void {
    this.unschedule(this.tick);
    this.p_timeLb.string = '可领取';
    this.p_getBtn.interactable = true;
    this.p_anim.play();
  }
}
