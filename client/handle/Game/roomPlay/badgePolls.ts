/*
 * Ties each cannon play to the command, reply and rank record of its badge poll. The entrance
 * listens by `cmd` and `reply`, writes new ranks into the record, and encodes them from there at
 * the next request. A play without an entry sends no poll.
 */
import { buildProto, CmdCode, type MessageType } from '@game/common/proto';
import { CurrentRoomRankValue, type RankIndexes, RoomPlayType } from './RoomPlayConfig';

export interface BadgeReply {
  mainRp: number;
  /** Milliseconds between two polls. */
  interval: number;
}

/** How the entrance of a cannon room asks whether to show its badge. */
export interface BadgePoll {
  cmd: number;
  reply: MessageType<BadgeReply>;
  /**
   * Must give the shared record itself, since callers write the ranks and count the polls in it.
   */
  ranks(): RankIndexes;
  request(ranks: RankIndexes, first: boolean): Uint8Array;
}

export const BADGE_POLLS: Partial<Record<RoomPlayType, BadgePoll>> = {
  [RoomPlayType.BAIPAO]: {
    cmd: CmdCode.FLOP_WIN_POINTS_MAIN_RP,
    reply: buildProto.FlopWinMainRpInfoResp,
    ranks: () => CurrentRoomRankValue.baiPaoRank,
    request: ({ day_rank_index: drank, week_rank_index: wrank }, first) =>
      buildProto.FlopWinMainRpInfoReq.encode({ drank, wrank, first }),
  },
  [RoomPlayType.QIANPAO]: {
    cmd: CmdCode.YAO_KU_DUO_BAO_MAIN_RP,
    reply: buildProto.YaoKuMainRpInfoResp,
    ranks: () => CurrentRoomRankValue.qianPaoRank,
    // Only the weekly rank is sent for this play.
    request: ({ week_rank_index: wrank }, first) => buildProto.YaoKuMainRpInfoReq.encode({ wrank, first }),
  },
  [RoomPlayType.WANPAO]: {
    cmd: CmdCode.HOU_YI_FIGHTING_MAIN_RP,
    reply: buildProto.HouYiMainRpInfoResp,
    ranks: () => CurrentRoomRankValue.wanPaoRank,
    request: ({ day_rank_index: dayRank, week_rank_index: weekRank }, first) =>
      buildProto.HouYiMainRpInfoReq.encode({ dayRank, weekRank, first }),
  },
};
