import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';

/** Ends the game and shows its payout, which it gives. Without a reply there is none: the server pays at its deadline. */
export async function cashOut(view: WebsocketComponent, pause = 0): Promise<number | undefined> {
  const end = await view.askGameData(CmdCode.LUCKY_CARP_GAME_OVER, buildProto.LuckyCarpGameOverResp);
  if (!end) {
    GameUtil.queryUserScore();
    return undefined;
  }
  await view.wait(pause);
  BackpackManager.coveredMyGameScore(end.finalFishScore);
  const shown = PropmultManager.convertNumberByMultRate(end.totalWinScore);
  if (shown > 0) events.emit(ConstantVals.NOTIFY_SHOW_LUCKYCARPBUSTRMONEY, shown);
  return end.totalWinScore;
}
