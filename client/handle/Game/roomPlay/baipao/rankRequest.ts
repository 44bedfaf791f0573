import type { FlopWinPageRpInfoReq, FlopWinPageRpInfoResp } from '@game/common/proto';
import { CurrentRoomRankValue, type RankChange } from '../RoomPlayConfig';

/** The rank indexes that the server last reported, as it wants them back. */
export function storedRanks(): FlopWinPageRpInfoReq {
  const { day_rank_index: drank, week_rank_index: wrank } = CurrentRoomRankValue.baiPaoRank;
  return { drank, wrank };
}

export const ranksOf = ({ drank, wrank }: FlopWinPageRpInfoResp): RankChange => ({ dayRank: drank, weekRank: wrank });
