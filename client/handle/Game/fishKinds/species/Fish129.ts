import { GameUtil } from '@game/client/util/GameUtil';
import { BaseDeath } from './patterns';
import { result } from './payouts';

const RESULT_SECONDS = 1.8;
const RELEASE_SECONDS = 2;

/** The rabbit opens its result itself, so it must outlive that timer however soon it is released. */
export class Fish129 extends BaseDeath {
  override die(chairId: number): void {
    super.die(chairId);
    if (GameUtil.isMyChair(chairId)) this.scheduleOnce(() => result(this, chairId), RESULT_SECONDS);
  }

  override delayFish(): void {
    super.delayFish(RELEASE_SECONDS);
  }
}
