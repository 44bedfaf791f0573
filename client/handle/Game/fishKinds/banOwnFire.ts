import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Component, events } from '@game/engine';

/** The ban has a name, since `liftOwnFireBan` lifts the one without. */
export function banOwnFire(name: keyof typeof ConstantVals.BANFIRENAME, status: boolean): void {
  events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { status, name, chairId: GameUtil.userInfo.chairId });
}

/** Lifts the ban without a name, as many a view does when it closes. */
export function liftOwnFireBan(): void {
  events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { status: false, chairId: GameUtil.userInfo.chairId });
}

/** Bans fire while a play's view is up, also on the new seat after a lost line: auto fire would go on under it. */
export function restOwnCannon(view: Component): void {
  const rest = () => GameUtil.specialPlayerBanFire(true);
  rest();
  events.on(ConstantVals.GAME_USER_ME_SITE_DOWN, rest, view);
  view.whenDestroyed(() => GameUtil.specialPlayerBanFire(false));
}
