import { GameUtil } from '@game/client/util/GameUtil';
import { holdStage } from '@game/client/util/views/stage';
import type { Point } from '@game/engine';
import type { Fish } from '../../fish/Fish';
import type { WingKill } from '../WingConstanVals';
import { WingShow } from './WingShow';

/** A kill as its show sees it. */
export interface Execution {
  chairId: number;
  type: number;
  /** Where the fish is, or last was. */
  place(): Point;
  /** Plays the catch result that has waited for the show. */
  release(): void;
}

/** A show in which a wing kills a fish at one blow. The catch result waits for it, unless it can't be played. */
export abstract class WingKillShow extends WingShow {
  protected abstract readonly _oneKillType: readonly number[];

  protected abstract stopsFishOf(chairId: number): boolean;
  protected abstract run(execution: Execution): Promise<void>;

  protected async execute(chairId: number, fish: Fish, kill: WingKill): Promise<void> {
    if (!this._oneKillType.includes(kill.type)) return;
    const { fishId } = fish;
    let lastPlace = fish.getPostion();
    const place = () => (lastPlace = fish.isStill(fishId) ? fish.getPostion() : lastPlace);
    const release = () => this.isValid && kill.callBack?.(kill.respData, kill.ext);
    if (this.stopsFishOf(chairId)) fish.pretreatmentDie();
    if (!(await this.init())) return void release();
    const show = this.run({ chairId, type: kill.type, place, release });
    if (GameUtil.isMyChair(chairId)) holdStage(this, show);
    await show;
  }
}
