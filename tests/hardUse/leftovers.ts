import { PropFrameNoolPoolUtil } from '@game/client/handle/layerScript/bag/PropFrameNoolPoolUtil';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { assets } from '@game/engine';
import { census } from '@game/engine/testing';
import type { Game } from '../harness';
import { pass } from './hand';
import { HALL, RECOVERY_MS } from './ways';

/** What lives on when the scenes have gone. */
export async function leftovers(game: Game) {
  game.emptyScene(HALL);
  // These pools last the whole run, and grow to the longest list that has been shown.
  PropFrameNoolPoolUtil.destroy();
  await pass(RECOVERY_MS);
  // The company's nobles come online at any time, and their banner passes over every scene.
  await game.until(() => !game.find('game_notify_view'), RECOVERY_MS);
  // The call of the club's boss may come at any time, too, and stays up.
  closeViews(ViewConstantVals.BOSSWARSTARTTIPS, ViewConstantVals.WORLDBOSSSTARTTIPS);
  // While the client waits for an answer, such as the time, it has one timer more.
  await game.quiet();
  return {
    ...census(),
    commandListeners: HandleMsgPack.getHandleMsgPack().listenerCount,
    // What is held for the whole run grows with what has been seen, but nothing is held more often than at first.
    references: Math.max(...assets.cached.map(({ refCount }) => refCount)),
  };
}
