import { BackpackManager } from '@game/client/util/BackpackManager';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow } from '@game/client/util/math/serverTime';
import { PropId } from '@game/common/data/props';
import { events, log } from '@game/engine';
import { layers } from '../layers';
import { mayAutoFire } from './AutoFireSwitch';

const USUAL_CARDS = [PropId.TRIAL_MONTH_CARD, PropId.MONTH_CARD];

type OwnedProp = NonNullable<ReturnType<typeof BackpackManager.getUserItemInfo>>;

/** The cards that grant automatic fire. In a room, the last card that runs out takes it away. */
export class GameAutoFireProp {
  private static single?: GameAutoFireProp;

  static getInstance(): GameAutoFireProp {
    return (GameAutoFireProp.single ??= new GameAutoFireProp());
  }

  getAutoFirePropList(): number[] {
    const items = GameUtil.getClientNeedJson('auto_fire_limit')?.items;
    return items ? String(items).split(',').map(Number) : USUAL_CARDS;
  }

  getAutoFirePropMap(): Map<number, 1> {
    return new Map(this.getAutoFirePropList().map(id => [id, 1]));
  }

  /** Asking also starts the count-down of a card that ends at a certain time. */
  isAllowAutoFire(): boolean {
    return this.getAutoFirePropList().some(id => {
      const owned = BackpackManager.getUserItemInfo(id);
      return owned && (owned.backpackItemInfo.nValidData >= 0 || this.checkAutoFirePropLeftTime(owned));
    });
  }

  checkAutoFirePropLeftTime({ backpackItemInfo: { nID, tGetTimeStr } }: OwnedProp): boolean {
    const seconds = (Number(tGetTimeStr) - serverNow()) / 1000;
    if (seconds > 0) this.startAutoFirePropCutDown(nID, seconds);
    return seconds > 0;
  }

  startAutoFirePropCutDown(propId: number, seconds: number): void {
    const timer = layers.buttons()?.node.getOrAddComponent(TimerUtile);
    if (!timer) return;
    timer.secondCallBack = left => log.info('autoFire leftTime:', left);
    timer.timeOverCallBack = () => {
      const owned = BackpackManager.getUserItemInfo(propId);
      // The card may have been renewed meanwhile.
      if (owned && !this.checkAutoFirePropLeftTime(owned)) BackpackManager.removeItemByID(propId);
      // Asking also starts the count-down of the next card.
      if (mayAutoFire()) return;
      events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: false });
      events.emit(ConstantVals.STOPFIRE, { isAutoFire: false });
    };
    timer.startTimer(seconds);
  }
}
