import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';
import { viewsIn } from '@game/client/util/views/viewsIn';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { CurrentRoomRankValue } from '../RoomPlayConfig';

export const WanPaoViewConstantVals = {
  ...viewsIn('/fish/game/roomPlay/wanpao/prefabs', {
    RuleLayer: { file: 'ruleLayer', name: 'WANPAO_ROOMPLAY_RULELAYER' },
    MainLayer: { file: 'saveChange', name: 'WANPAO_ROOMPLAY_MAINLAYER' },
  }),
  WanPaoPauseTimeDown: 'WanPaoPauseTimeDown',
} as const;

export const YuhuangDadiFishType = FISHNAMETYPE.YUDI;

/** The red-point keys of the task tab and of the treasure tab. */
export const TaskRedpointName = 'WanpaoTask';
export const TianGongRedPointName = 'TianGong';

/** What the bow play shares with the Jade Emperor. */
export const WanPaoSharedData = new TwoWayBindingData({ bowCount: 0, hasYuDi: false });

/** The rank indexes that the server handed out last, as its requests carry them. */
export function storedRanks() {
  const { day_rank_index: dayRank, week_rank_index: weekRank } = CurrentRoomRankValue.wanPaoRank;
  return { dayRank, weekRank };
}

declare module '@game/engine' {
  interface GlobalEvents {
    [WanPaoViewConstantVals.WanPaoPauseTimeDown]: [isPaused: boolean];
    SAVE_CHANGE_MASK: [isShown: boolean];
  }
}
