/** What the game does about the time that the player spends outside it, on a host's share and payment pages above all. */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { gameState } from '@game/client/util/gameutil/gameState';
import { MathUtil } from '@game/client/util/MathUtil';
import { services } from '@game/client/util/services';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { appState, clock, events, log, type TimerHandle } from '@game/engine';

const DRAW_VIEWS_GRACE_MS = 10_000;
const ORDER_TIP_DELAY_MS = 100;
const PayResult = { running: 0, succeeded: 1 } as const;

export function closeDrawViews(): void {
  services.PopLayerManger.closeView(ViewConstantVals.DRAGONTREASURE);
  services.PopLayerManger.closeView(ViewConstantVals.DRAGONTREASUREANI);
}

/**
 * The handle calls the closing off only until the timer fires; cancelling it later doesn't take
 * back the listener for the return.
 */
export function closeDrawViewsLater(): TimerHandle {
  return clock.setTimeout(() => {
    closeDrawViews();
    // Registered only once the views are closed, so a return within the first ten seconds emits
    // nothing. The event goes out on the first `show` after that, and just once.
    appState.once('show', () => events.emit(ConstantVals.DRAWSPUTAWAY));
  }, DRAW_VIEWS_GRACE_MS);
}

export function settleReturn(): void {
  services.PopLayerManger.closeView(ViewConstantVals.SENDORDERTIP);
  log.info('我从后台回来了');
  settleOneErrand();
  const { sdkPaySuccessReturn, bShowMallOrderTip } = gameState.globalDataInfo;
  // A result still at 0 is enough to start; `showOrderTip` looks again after its delay. If 0 has
  // turned to 1 within those 100 ms, the tip opens. A negative result starts nothing and leaves
  // `bShowMallOrderTip` set.
  if (sdkPaySuccessReturn >= PayResult.running && bShowMallOrderTip) void showOrderTip();
}

/** Settles one errand. The others keep their marks for a later return. */
function settleOneErrand(): void {
  const { GameUtil, LoginManger } = services;
  const session = gameState.globalDataInfo;
  // The order of the branches is the priority. With both share marks set, this return runs
  // `shareReturn` and the next one `helperGlodReturn`.
  if (session.bShareReturn) {
    LoginManger.shareReturn();
    session.bShareReturn = false;
  } else if (session.bHlperGlodShareReturn) {
    LoginManger.helperGlodReturn();
    session.bHlperGlodShareReturn = false;
  } else if (GameUtil.getGameExit()) {
    GameUtil.queryActIconList(true);
    GameUtil.setGameExit(false);
  }
}

async function showOrderTip(): Promise<void> {
  await MathUtil.delayTime(ORDER_TIP_DELAY_MS);
  // Read after the delay, so that a result which came in meanwhile counts.
  const session = gameState.globalDataInfo;
  if (session.sdkPaySuccessReturn === PayResult.succeeded) {
    void services.PopLayerManger.popView(ViewConstantVals.MALLGETORDERTIP, { type: 1, nShowCnt: 1, nShowTime: 15 });
  }
  session.bShowMallOrderTip = false;
}
