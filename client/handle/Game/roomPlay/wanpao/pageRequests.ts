import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type HouYiRankItem } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import { RANK_CHANGE_EVENT } from '../RoomPlayConfig';

// What both main views of the bow play ask, and hear.

export const ON_GAME_CHANNEL = { onGameChannel: true };

export const claimOf = (taskId: number) =>
  request(
    CmdCode.HOU_YI_FIGHTING_RECEIVE_TASK_AWARD,
    buildProto.HouYiFightingReceiveTaskRewardResp,
    buildProto.HouYiFightingReceiveTaskRewardReq,
    { taskId },
    ON_GAME_CHANNEL,
  );

/** Lights the dots of the two rank tabs, and tells the entrance where the player stands. */
export function followRanks(view: WebsocketComponent & { dayRedPoint: Node; weekRedPoint: Node }): void {
  view.listen(
    CmdCode.HOU_YI_FIGHTING_PAGE_RP,
    buildProto.HouYiPageRpInfoResp,
    ({ dayRankRp, weekRankRp, dayRank, weekRank }) => {
      view.dayRedPoint.active = dayRankRp !== 0;
      view.weekRedPoint.active = weekRankRp !== 0;
      events.emit(RANK_CHANGE_EVENT, { dayRank, weekRank });
    },
  );
}

/** Tells whether the map of the treasure tab is whole, which is worth a share of the pot. */
export function followTreasure(view: WebsocketComponent, showDot: (isDue: boolean) => void): void {
  const ask = () => view.sendGameMsg(CmdCode.HOU_YI_FIGHTING_TREASURE_RED_POINT);
  view.listen(CmdCode.HOU_YI_FIGHTING_TREASURE_RED_POINT, buildProto.HouYiTreasureRedPoint, ({ treasureRedPoint }) =>
    showDot(treasureRedPoint !== 0),
  );
  view.listen(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO, null, ask);
  events.on('TIANGONGREDPOINT', ask, view);
  ask();
}

/** A week's list may begin with a row that only shows the first prize, which nobody holds. */
export const isPlaceholder = (row?: HouYiRankItem): boolean => row?.rank === -1;
